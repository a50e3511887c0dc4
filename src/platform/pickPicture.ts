import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';

export type PictureSource = 'camera' | 'library';

/** Only a browser has the `file`. */
export type PickedPicture = { uri: string; fileName?: string | null; type?: string; file?: Blob };

type PickOutcome = PickedPicture | 'cancelled' | 'denied' | 'failed';

/** A browser has only its file dialog. */
export const pictureSources: PictureSource[] = Platform.OS === 'web' ? ['library'] : ['camera', 'library'];

const options: ImagePickerOptions = {
  // At full quality nearly every photo is larger than the service allows.
  quality: 0.5,
  // An iPhone's own format can't be shown everywhere.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

/** Lets the user take or choose one picture. Never rejects. */
export async function pickPicture(source: PictureSource): Promise<PickOutcome> {
  try {
    if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted) return 'denied';
    const { assets } = await (source === 'camera' ? launchCameraAsync : launchImageLibraryAsync)(options);
    const asset = assets?.[0];
    return asset ? { uri: asset.uri, fileName: asset.fileName, type: asset.mimeType, file: asset.file } : 'cancelled';
  } catch {
    return 'failed';
  }
}
