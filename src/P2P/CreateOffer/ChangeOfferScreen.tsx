import { PlainScreen } from '@/components/PlainScreen';

export const ChangeOfferScreen = () => <PlainScreen title="createOffer.changePurchaseOffer" />;
