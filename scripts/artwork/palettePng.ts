import { crc32, deflateSync } from 'node:zlib';

type Bitmap = { width: number; height: number; pixels: Buffer };
type Color = [red: number, green: number, blue: number, alpha: number];

const SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex');

const unpack = (pixel: number): Color => [pixel >>> 24, (pixel >>> 16) & 255, (pixel >>> 8) & 255, pixel & 255];

const distance = (a: Color, b: Color) =>
  (a[0] - b[0]) ** 2 + (a[1] - b[1]) ** 2 + (a[2] - b[2]) ** 2 + (a[3] - b[3]) ** 2;

/** Adds, up to 256 times, the colour whose pixels are worst served so far; every colour keeps its nearest entry. */
function choosePalette(counts: Map<number, number>) {
  const used = [...counts].map(([pixel, count]) => ({ pixel, count, color: unpack(pixel), error: 2 ** 20, entry: 0 }));
  const palette: Color[] = [];
  while (palette.length < Math.min(256, used.length)) {
    const { color } = used.reduce((worst, next) =>
      next.error * next.count > worst.error * worst.count ? next : worst,
    );
    for (const other of used) {
      const error = distance(color, other.color);
      if (error < other.error) Object.assign(other, { error, entry: palette.length });
    }
    palette.push(color);
  }
  return { palette, entries: new Map(used.map(({ pixel, entry }) => [pixel, entry])) };
}

function uint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([uint32(data.length), content, uint32(crc32(content))]);
}

// The renderer's colours are multiplied by their alpha; those of a PNG are not.
const straight = ([red, green, blue, alpha]: Color) =>
  [red, green, blue].map((value) => (alpha === 0 ? 0 : Math.round((value * 255) / alpha)));

/** A PNG of at most 256 colours: flat drawings look the same at a fraction of the size. */
export function palettePng({ width, height, pixels }: Bitmap) {
  const packed = Uint32Array.from({ length: width * height }, (_, index) => pixels.readUInt32BE(index * 4));
  const counts = new Map<number, number>();
  for (const pixel of packed) counts.set(pixel, (counts.get(pixel) ?? 0) + 1);
  const { palette, entries } = choosePalette(counts);

  // Each row begins with a zero: "not filtered".
  const rows = Buffer.alloc((width + 1) * height);
  packed.forEach((pixel, index) => {
    rows[index + Math.floor(index / width) + 1] = entries.get(pixel) ?? 0;
  });

  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', Buffer.concat([uint32(width), uint32(height), Buffer.from([8, 3, 0, 0, 0])])),
    chunk('PLTE', Buffer.from(palette.flatMap(straight))),
    chunk('tRNS', Buffer.from(palette.map((color) => color[3]))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
