// The browser of these tests has a camera, which films one QR code.
import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { create } from 'qrcode';

import { makeAddress } from '../sandbox/modules/wallet/addressForms';
import { openScanner, scanner } from './support/scanner';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';
import { openWithdrawal, withdrawalScreens } from './support/withdrawal';

const address = makeAddress('BTC', 'shop');
/**
 * Test files may run in several processes at once, and the process id keeps their films apart.
 */
const film = path.join(tmpdir(), `qr-camera-${process.pid}.y4m`);

/** One grey frame in the Y4M format: a byte of brightness for each point, then half as many of colour. */
function filmOf(text: string): Buffer {
  const [side, margin] = [480, 8];
  const { size, data } = create(text).modules;
  // Turns a point of the picture into a module of the code, counted from the code's own edge. With
  // 25 modules and two margins of 8 there are 41 across 480 points: point 0 gives -8, point 240
  // gives 12, the middle, and point 479 gives 32, in the margin again.
  const moduleAt = (point: number) => Math.floor((point * (size + 2 * margin)) / side) - margin;
  const brightness = Uint8Array.from({ length: side * side }, (_, point) => {
    const [row, column] = [moduleAt(Math.floor(point / side)), moduleAt(point % side)];
    // The modules lie in one flat array, so a column outside the code would read from a
    // neighbouring row. A row outside needs no check: its index is outside the array, which gives
    // undefined and so a light point.
    return column >= 0 && column < size && data[row * size + column] ? 16 : 235;
  });
  const header = Buffer.from(`YUV4MPEG2 W${side} H${side} F10:1 Ip A1:1 C420jpeg\nFRAME\n`);
  // The colour part is two planes of a quarter of the points each, 115,200 bytes for 480 by 480.
  // The value 128 is neutral, which makes the picture grey.
  return Buffer.concat([header, brightness, Buffer.alloc((side * side) / 2, 128)]);
}

// These options replace those of the configuration as a whole, so the path of the browser has to
// be repeated.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM,
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      `--use-file-for-fake-video-capture=${film}`,
    ],
  },
});

// The browser reads the film when the camera is opened, so the file has to exist before the first
// test. The Cyrillic comment checks that the text survives the decoding.
test.beforeAll(() => writeFileSync(film, filmOf(`${address}:0.002:Чай`)));
test.afterAll(() => rmSync(film));

test.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await openWithdrawal(page, 'BTC');
});

test('the camera reads an invoice with the decoder that the application brings', async ({ page, sandbox }) => {
  const form = withdrawalScreens(page);
  await form.address.waitFor();
  const fetched: string[] = [];
  // Attached once the form is there, so that it collects what opening the scanner fetches.
  page.on('request', (request) => fetched.push(request.url()));

  await openScanner(page);
  // Starting the camera and loading the decoder can take longer than the usual ten seconds.
  await expect(form.address).toHaveValue(address, { timeout: 15_000 });
  await expect(form.amount).toHaveValue('0.002');
  await expect(form.comment).toHaveValue('Чай');
  await expect(scanner(page)).toBeHidden();

  expect(fetched.filter((url) => url.endsWith('.wasm'))).toHaveLength(1);
  // Nothing may come from elsewhere, so the one decoder counted above is the application's own.
  expect(fetched.filter((url) => !url.startsWith(sandbox.url))).toEqual([]);
});

test('the camera is off again once the scanner has closed', async ({ page }) => {
  // The handle refers to the living array in the page. A plain evaluate would return a copy made
  // now, while it is still empty.
  const tracks = await page.evaluateHandle(() => {
    const started: MediaStreamTrack[] = [];
    // Without bind the browser rejects the call, because the method needs its own object as this.
    const getUserMedia = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (constraints) => {
      const stream = await getUserMedia(constraints);
      started.push(...stream.getTracks());
      return stream;
    };
    return started;
  });

  await openScanner(page);
  await expect(withdrawalScreens(page).address).toHaveValue(address, { timeout: 15_000 });
  // Several tracks in the same state shrink to one entry. If no track had started the list would
  // be empty, so a camera that was not opened doesn't pass.
  await expect
    .poll(() => tracks.evaluate((all) => [...new Set(all.map((track) => track.readyState))]))
    .toEqual(['ended']);
});

test('a refused camera is explained', async ({ page }) => {
  await page.evaluate(() => {
    // Browsers report a denied permission under this error name. The replacement must be in place
    // before the scanner asks for the camera.
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  });
  await openScanner(page);
  const refusal = page.getByRole('dialog', { name: 'No access to the camera' });
  await expect(refusal).toContainText('settings of your browser');
  await refusal.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
});
