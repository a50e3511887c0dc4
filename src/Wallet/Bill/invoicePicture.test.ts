/*
 * Pins down the names of an invoice's picture: the file name loses a leading `0:` and has slashes
 * and colons replaced, while the title keeps the address whole.
 */
import { fileNameOf } from '@/platform/pngFile';

import { invoicePicture } from './invoicePicture';

test.each([
  ['BTC', 'bc1qxy', 'bc1qxy (12.5).png'],
  ['EVER', '0:ab12', 'ab12 (12.5).png'],
  ['ETH', '../../a\\b:c', '.._.._a_b_c (12.5).png'],
])('the picture of a %s invoice to %s is saved as %s, and shared under the whole address', (ticker, address, name) => {
  const picture = invoicePicture(ticker, { address, amount: '12.5', comment: '' });
  expect(fileNameOf(picture)).toBe(name);
  expect(picture.title).toBe(`${address} (12.5)`);
});
