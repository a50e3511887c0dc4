import { Camera } from 'expo-camera';
import { Linking, PermissionsAndroid, Platform } from 'react-native';

import type { CameraAccess, CameraRationale } from './cameraTypes';

const isAllowed = async (rationale: CameraRationale): Promise<boolean> =>
  Platform.OS === 'android'
    ? (await PermissionsAndroid.request('android.permission.CAMERA', rationale)) === 'granted'
    : (await Camera.requestCameraPermissionsAsync()).granted;

/** Asks the user if need be; once it is granted, `QrCamera` can be drawn. Never rejects. */
export const requestCamera = (rationale: CameraRationale): Promise<CameraAccess> =>
  isAllowed(rationale).then(
    (allowed) => (allowed ? 'granted' : 'denied'),
    () => 'absent',
  );

/** Opens the page on which a refusal can be taken back. A browser has none. */
export const openCameraSettings: (() => void) | undefined = () => void Linking.openSettings().catch(() => {});
