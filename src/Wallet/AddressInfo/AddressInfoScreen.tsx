import { PlainScreen } from '@/components/PlainScreen';

export const AddressInfoScreen = () => <PlainScreen title="addressInfo.address" />;
