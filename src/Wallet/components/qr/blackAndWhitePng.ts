// Phones have no canvas to draw on, and a picture of one bit a pixel is small enough without compression.

type IsBlack = (x: number, y: number) => boolean;

const SIGNATURE = [137, 80, 78, 71, 13, 10, 26, 10];
/** One bit a pixel, shades of grey, the standard compression and filters, not interlaced. */
const PIXEL_FORMAT = [1, 0, 0, 0, 0];
const NO_FILTER = 0;
const ZLIB_HEADER = [0x78, 0x01];
const ADLER_MODULUS = 65521;
const CRC_POLYNOMIAL = 0xedb88320;

export function blackAndWhitePng(width: number, height: number, isBlack: IsBlack): Uint8Array<ArrayBuffer> {
  const rows = Array.from({ length: height }, (_, y) => pixelRow(width, y, isBlack));
  return Uint8Array.from([
    ...SIGNATURE,
    ...chunk('IHDR', [...bigEndian(width), ...bigEndian(height), ...PIXEL_FORMAT]),
    ...chunk('IDAT', [...ZLIB_HEADER, ...rows.flatMap(storedBlock), ...bigEndian(adler32(rows.flat()))]),
    ...chunk('IEND', []),
  ]);
}

function pixelRow(width: number, y: number, isBlack: IsBlack): number[] {
  const row = [NO_FILTER];
  for (let left = 0; left < width; left += 8) {
    let byte = 0;
    for (let x = left; x < left + 8; x++) byte = (byte << 1) | (x < width && isBlack(x, y) ? 0 : 1);
    row.push(byte);
  }
  return row;
}

/** An uncompressed block of the deflate format: whether it is the last, its length, that inverted, its bytes. */
function storedBlock(bytes: number[], index: number, all: number[][]): number[] {
  const length = [bytes.length & 0xff, bytes.length >> 8];
  return [index === all.length - 1 ? 1 : 0, ...length, ...length.map((byte) => byte ^ 0xff), ...bytes];
}

function chunk(type: string, data: number[]): number[] {
  const body = [...Array.from(type, (letter) => letter.charCodeAt(0)), ...data];
  return [...bigEndian(data.length), ...body, ...bigEndian(crc32(body))];
}

const bigEndian = (value: number) => [24, 16, 8, 0].map((shift) => (value >>> shift) & 0xff);

function crc32(bytes: number[]): number {
  let crc = ~0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? CRC_POLYNOMIAL : 0);
  }
  return ~crc;
}

function adler32(bytes: number[]): number {
  let sum = 1;
  let sumOfSums = 0;
  for (const byte of bytes) {
    sum = (sum + byte) % ADLER_MODULUS;
    sumOfSums = (sumOfSums + sum) % ADLER_MODULUS;
  }
  return (sumOfSums << 16) | sum;
}
