import { readFileSync } from 'node:fs';

import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

// Left to itself, the decoder would fetch its code from an outside address.
const { buffer } = Uint8Array.from(readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm')));
prepareZXingModule({ overrides: { wasmBinary: buffer } });

/** The text of the QR code in a PNG picture, such as a screenshot or a download. */
export async function readQrCode(png: Uint8Array): Promise<string | undefined> {
  const [code] = await readBarcodes(png, { formats: ['QRCode'] });
  return code?.text;
}
