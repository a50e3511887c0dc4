import { PlainScreen } from '@/components/PlainScreen';

export const DealDetailScreen = () => <PlainScreen title="myOffer.deal" />;
