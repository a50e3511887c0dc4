import { create } from 'qrcode';

import { blackAndWhitePng } from './blackAndWhitePng';
import { pixelText } from './pixelText';

const PIXELS_PER_MODULE = 8;
/** The white border, in modules, by which scanners find a code. */
const QUIET_ZONE = 4;

/**
 * A QR code as a PNG file. It is not captured from the screen, so it is the same on every platform.
 * A `memo` is written under it: the code has no field for one, and coins sent without it are lost.
 */
export function qrPng(text: string, memo?: string): Uint8Array<ArrayBuffer> {
  const { size, data } = create(text, { errorCorrectionLevel: 'M' }).modules;
  const moduleAt = (pixel: number) => Math.floor(pixel / PIXELS_PER_MODULE) - QUIET_ZONE;
  const isInside = (module: number) => module >= 0 && module < size;

  const side = (size + 2 * QUIET_ZONE) * PIXELS_PER_MODULE;
  const caption = pixelText(memo ? ['MEMO', memo] : [], side);

  return blackAndWhitePng(side, side + caption.height, (x, y) => {
    if (y >= side) return caption.isBlack(x, y - side);
    const column = moduleAt(x);
    const row = moduleAt(y);
    return isInside(column) && isInside(row) && data[row * size + column] === 1;
  });
}
