export { setDeeplinkCallback } from './deepLinkActions';
export { lockMark } from './lockMark';
