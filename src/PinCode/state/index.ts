export { setDeeplinkCallback, setOwnDeeplinkCallback } from './deepLinkActions';
export { hasStoredPin } from './hasStoredPin';
export { lockMark } from './lockMark';
export { validatePinCode } from './pinCodeActions';
export { asSeconds, type LockSeconds } from './pinRefusals';
