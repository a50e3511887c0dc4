import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { shareAsync } from 'expo-sharing';

import { fileNameOf, type PngFile, type SaveOutcome } from './pngFile';

const WRITE_ONLY = true;

/** Puts a picture into the photo gallery, without asking to read it. */
export async function savePng(png: PngFile): Promise<SaveOutcome> {
  try {
    const { granted, canAskAgain } = await requestPermissionsAsync(WRITE_ONLY);
    // Where the phone asks no more, silence would leave the button dead.
    if (!granted) return canAskAgain ? 'denied' : 'failed';
    await Asset.create(writeToCache(png));
    return 'saved';
  } catch {
    return 'failed';
  }
}

/** Opens the share sheet. */
export async function sharePng(png: PngFile): Promise<void> {
  try {
    await shareAsync(writeToCache(png), { mimeType: 'image/png', UTI: 'public.png', dialogTitle: png.title });
  } catch {
    // A cancelled share can't be told from a failed one.
  }
}

function writeToCache(png: PngFile): string {
  const file = new File(Paths.cache, fileNameOf(png));
  file.create({ overwrite: true });
  file.write(png.bytes);
  return file.uri;
}
