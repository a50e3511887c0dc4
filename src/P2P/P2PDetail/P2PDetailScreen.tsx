import { PlainScreen } from '@/components/PlainScreen';

export const P2PDetailScreen = () => <PlainScreen title="tradingOffers.tradingOffers" />;
