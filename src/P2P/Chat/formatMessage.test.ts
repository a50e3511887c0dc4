import { formatMessage } from './formatMessage';

const MARKS = { plain: '', bold: '*', link: '|' };

function shown(message: string) {
  const formatted = formatMessage(message);
  if (typeof formatted === 'string') return `unformatted: ${formatted}`;
  return formatted.map(({ kind, text }) => MARKS[kind] + text + MARKS[kind]).join('');
}

test.each([
  ['see <i>https://a.io</i>', 'unformatted: see <i>https://a.io</i>'],
  ['a <b>b\nc</b> d <b>e</b>', 'a *b\nc* d <b>e</b>'],
  ['a</b> <b>never closed', 'a</b> *never closed*'],
  ['<b>Rules</b> at https://a.io/Rules today', '*Rules* at |https://a.io/Rules| today'],
  ['At https://a.io are <b>rules</b>.', 'At |https://a.io| are *rules*.'],
  ['<b>at https://a.io</b> now', 'unformatted: at https://a.io now'],
  ['https://a.io<b>!</b>', 'unformatted: https://a.io!'],
  ['<b>Both</b> http://a.io http://b.io', 'unformatted: Both http://a.io http://b.io'],
])('%j shows as %j', (message, expected) => {
  expect(shown(message)).toBe(expected);
});
