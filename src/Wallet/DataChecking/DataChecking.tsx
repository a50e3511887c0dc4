import { PlainScreen } from '@/components/PlainScreen';

export const DataChecking = () => <PlainScreen title="sendTransacrion.confirmation" />;
