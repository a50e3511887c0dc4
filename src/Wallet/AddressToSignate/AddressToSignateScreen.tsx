import { PlainScreen } from '@/components/PlainScreen';

export const AddressToSignateScreen = () => <PlainScreen title="addressToSignate.signMessage" />;
