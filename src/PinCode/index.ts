export { askBiometrics } from './biometrics/askBiometrics';
export type { PropsObjectFromDataChecking } from './modes/windowModes';
export { openActivationKeyStep, openChangePin, openDealRelease } from './openers';
export { PinCodeScreen } from './PinCodeScreen';
export { PinCodeWindow } from './PinCodeWindow';
