export { AppBlockedScreen } from './AppBlockedScreen';
