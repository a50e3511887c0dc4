export { runDeeplinkCallback, setDeeplinkCallback } from './deepLinkActions';
export { lockMark } from './lockMark';
