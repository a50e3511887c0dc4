import { PlainScreen } from '@/components/PlainScreen';

export const TrustedAddressesScreen = () => <PlainScreen title="trustedAddresses.trustedAddresses" />;
