export { setDeeplinkCallback, setOwnDeeplinkCallback } from './deepLinkActions';
export { hasStoredPin } from './hasStoredPin';
export { lockMark } from './lockMark';
