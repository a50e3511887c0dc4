import { PlainScreen } from '@/components/PlainScreen';

export const ExchangeScreen = () => <PlainScreen title="components.exchange" isFirst />;
