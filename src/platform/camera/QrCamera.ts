export { ExpoQrCamera as QrCamera } from './ExpoQrCamera';
