import { PlainScreen } from '@/components/PlainScreen';

export const ExchangeDetailScreen = () => <PlainScreen title="p2pDetail.trading" />;
