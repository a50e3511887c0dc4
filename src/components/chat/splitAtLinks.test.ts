import { splitAtLinks } from './splitAtLinks';

test.each([
  ['HTTP://a.io and http:// are no links', []],
  ['see:https://a.io/Receipt?Id=1, thanks', ['see:[https://a.io/Receipt?Id=1,] thanks']],
  ['http://a.io http://b.io', ['[http://a.io]', '[http://b.io]']],
  ['one http://a.io or\nhttps://b.io\nend', ['one [http://a.io]', 'or\n[https://b.io]\nend']],
])('%j has the lines %j', (text, lines) => {
  expect(splitAtLinks(text).map(({ before, link, after }) => `${before}[${link}]${after}`)).toEqual(lines);
});
