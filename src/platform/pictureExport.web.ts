import { fileNameOf, type PngFile, type SaveOutcome } from './pngFile';

/** Long enough for the download to have begun. */
const LINK_LIFETIME_MS = 60_000;

const toFile = (png: PngFile) => new File([png.bytes], fileNameOf(png), { type: 'image/png' });

/** A browser has no gallery: the picture is downloaded. */
export function savePng(png: PngFile): Promise<SaveOutcome> {
  download(toFile(png));
  return Promise.resolve('saved');
}

/** Opens the share sheet, or downloads the picture where the browser has none. */
export async function sharePng(png: PngFile): Promise<void> {
  const file = toFile(png);
  const content = { files: [file], title: png.title };
  if (!navigator.canShare?.(content)) return download(file);
  try {
    await navigator.share(content);
  } catch {
    // The user closed the sheet.
  }
}

function download(file: File): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), LINK_LIFETIME_MS);
}
