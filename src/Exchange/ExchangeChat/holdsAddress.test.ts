import { holdsAddress } from './holdsAddress';

test.each([
  ['look at example.com', true],
  ['ANNA@EXAMPLE.ORG', true],
  ['hello.john', true],
  ['t.me/channel', true],
  ['I sell 3.btc', false],
  ['https://t.me/channel', true],
  ['3.14', false],
  ['wait.please', false],
  ['Done. Next one', false],
])('%j: %s', (text, isRefused) => {
  expect(holdsAddress(text)).toBe(isRefused);
});
