/*
 * Checks how newsRows lays out a text: without a lower-case http or https link it stays whole, and
 * a full stop right after a link stays part of it.
 */
import { newsRows } from './newsRows';

test.each([
  ['no link here', [{ before: 'no link here' }]],
  ['HTTPS://A.ORG is no link', [{ before: 'HTTPS://A.ORG is no link' }]],
  [
    'see https://a.org/X and https://b.org. Thanks',
    [
      { before: 'see ', link: 'https://a.org/X', after: '' },
      { before: 'and ', link: 'https://b.org.', after: ' Thanks' },
    ],
  ],
  [
    'http://a.org http://b.org',
    [
      { before: '', link: 'http://a.org', after: '' },
      { before: '', link: 'http://b.org', after: '' },
    ],
  ],
])('lays out "%s"', (text, rows) => {
  expect(newsRows(text)).toEqual(rows);
});
