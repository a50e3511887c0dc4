import { pageAddress } from './pageAddress';

test.each([
  ['https://a.org/Path?Q=1', 'https://a.org/Path?Q=1'],
  ['a.org/http', 'https://a.org/http'],
  ['a.org:8080/x', 'https://a.org:8080/x'],
  ['javascript:alert("http")', undefined],
  [' file:///etc/http', undefined],
  ['', undefined],
])('"%s" loads %s', (url, address) => {
  expect(pageAddress(url)).toBe(address);
});
