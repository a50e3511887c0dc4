import { formatCountdown, formatDate, parseUtcDate } from './dates';

it.each([
  ['2024-03-02 04:05:06', '02.03.2024 04:05'],
  ['02.03.2024 04:05', '02.03.2024 04:05'],
  ['2024-03-02', '02.03.2024 00:00'],
  ['yesterday', ''],
  [null, ''],
])('shows %p as %p', (value, expected) => {
  expect(formatDate(value, 'DD.MM.YYYY HH:mm')).toBe(expected);
});

it.each(['2023-11-14 22:13:20', '2023-11-15T01:13:20+0300', '2023-11-14T22:13:20.000Z', 1700000000, '1700000000000'])(
  'reads %p as the same instant',
  (value) => expect(parseUtcDate(value)?.valueOf()).toBe(1_700_000_000_000),
);

it('counts whole days into the hours of a countdown, and stops at zero', () => {
  expect([formatCountdown(2 * 86_400 + 3909), formatCountdown(-3)]).toEqual(['49:05:09', '00:00:00']);
});
