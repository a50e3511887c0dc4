import { PlainScreen } from '@/components/PlainScreen';

export const TradeOfferDetailScreen = () => <PlainScreen title="tradingOffers.tradingOffers" />;
