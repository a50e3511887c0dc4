export { askBiometrics } from './biometrics/askBiometrics';
export { openActivationKeyStep, openChangePin, openDealRelease } from './openers';
export { PinCodeScreen } from './PinCodeScreen';
export { PinCodeWindow } from './PinCodeWindow';
