import { lazyScreen } from '@/components/stack/lazyScreen';

// Taken from the wallet's own piece of code: what two rooms import directly has to be loaded at the start.
export const TrustedAddressesContainer = lazyScreen(
  async () => (await import('./WalletRoutes')).TrustedAddressesContainer,
);
