import { PinModeScreen } from '@/PinCode';

import { activationKeyMode } from './activationKeyMode';

/** Asks for the PIN before the authenticator's key is made. */
export const ConfirmGenerateActivationKeyScreen = () => <PinModeScreen mode={activationKeyMode} />;
