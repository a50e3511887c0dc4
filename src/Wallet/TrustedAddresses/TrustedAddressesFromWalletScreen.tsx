import type { ScreenProps } from '@/core/routes';

import { TrustedAddressesContainer } from './TrustedAddressesContainer';

export const TrustedAddressesFromWalletScreen = ({ route }: ScreenProps<'TrustedAddressesFromWallet'>) => (
  <TrustedAddressesContainer params={route.params} />
);
