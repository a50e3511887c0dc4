import { PlainScreen } from '@/components/PlainScreen';

export const TrustedAddressesFromWalletScreen = () => <PlainScreen title="trustedAddresses.trustedAddresses" />;
