export { askBiometrics } from './biometrics/askBiometrics';
export { openLockOut, type PinMode, showLockOut } from './modes/pinMode';
export { openChangePin } from './openers';
export { PinCodeScreen, PinModeScreen } from './PinCodeScreen';
export { PinCodeWindow } from './PinCodeWindow';
