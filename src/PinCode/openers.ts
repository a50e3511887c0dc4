import { navigate } from '@/core/navigationService';
import type { PinCodeParams } from '@/core/routes';

/** Asks for the PIN, releases the deal's coins to the buyer, and returns to the screen that called. */
export const openDealRelease = (deal: { dealId: number; method?: PinCodeParams['method'] }): void =>
  navigate('ConfirmDealGenerateCode', { isDealGenerateConfirm: true, dealId: deal.dealId, method: deal.method });

/** Asks for the PIN, has the authenticator's key made, and goes on to `GoogleAuthenticator`. */
export const openActivationKeyStep = (): void =>
  navigate('ConfirmGenerateActivationKey', { isActivationKeyConfirm: true });

export const openChangePin = (): void => navigate('ChangePin', { isSettings: true });
