import { PlainScreen } from '@/components/PlainScreen';

export const MyOfferDetailScreen = () => <PlainScreen title="tradeOffer.yourOffer" />;
