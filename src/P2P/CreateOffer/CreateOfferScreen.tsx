import { PlainScreen } from '@/components/PlainScreen';

export const CreateOfferScreen = () => <PlainScreen title="createOffer.createOfferBuy" />;
