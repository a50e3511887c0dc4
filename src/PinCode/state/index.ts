export { setDeeplinkCallback } from './deepLinkActions';
export { hasStoredPin } from './hasStoredPin';
export { lockMark } from './lockMark';
