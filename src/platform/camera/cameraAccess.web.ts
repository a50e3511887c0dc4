import decoderAddress from 'zxing-wasm/reader/zxing_reader.wasm';

import type { CameraAccess, CameraRationale } from './cameraTypes';

const hasCamera = async (): Promise<boolean> =>
  (await navigator.mediaDevices.enumerateDevices()).some(({ kind }) => kind === 'videoinput');

const askForPermission = async (): Promise<void> => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: true });
  for (const track of stream.getTracks()) track.stop();
};

// Left to itself, the decoder would fetch its code from somebody else's server.
const overrides = { locateFile: () => decoderAddress };

const loadDecoder = async (): Promise<void> => {
  const [{ prepareZXingModule }] = await Promise.all([import('barcode-detector'), import('./ExpoQrCamera')]);
  prepareZXingModule({ overrides });
};

/** Asks the user if need be; once it is granted, `QrCamera` can be drawn. Never rejects. */
export const requestCamera = async (_rationale: CameraRationale): Promise<CameraAccess> => {
  try {
    if (!(await hasCamera())) return 'absent';
    await askForPermission();
    await loadDecoder();
    return 'granted';
  } catch (error) {
    return error instanceof DOMException && error.name === 'NotAllowedError' ? 'denied' : 'absent';
  }
};

/** A page can't open the browser's settings. */
export const openCameraSettings: (() => void) | undefined = undefined;
