/*
 * Hands the route's params to the wallet's container, which draws the screen.
 */
import type { ScreenProps } from '@/core/routes';
import { TrustedAddressesContainer } from '@/Wallet';

export const TrustedAddressesScreen = ({ route }: ScreenProps<'TrustedAddresses'>) => (
  <TrustedAddressesContainer params={route.params} />
);
