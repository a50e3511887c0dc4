export { runDeeplinkCallback, setDeeplinkCallback } from './deepLinkActions';
