import { translate as t } from '@/core/localeService';

import { accountAgeText, authorFiguresText, executionTimeText, presenceText, timeFormat } from './profileTexts';

test.each([
  [true, [0, 5, 0, 2], 'Online'],
  [false, [0, 5, 0, 2], 'was online for 2 d. 5 min. back'],
  [false, [9, 10, 3, 0], 'was online for 3 h. 10 min. back'],
  [false, [0, 0, 0, 95], 'was online for 95 d. back'],
  [false, [40, 0, 0, 0], 'was online for 1 min. back'],
  [false, undefined, 'Offline'],
])('online %s and last seen %j reads "%s"', (online, updated, text) => {
  expect(presenceText(t, { online, updated })).toBe(text);
});

test.each([
  [[10, 0, 0, 40, 2], '2 years ago'],
  [[10, 0, 3], '3 hours ago'],
  [[10, 0, 0, 0, 0], '10 seconds ago'],
  [[0, 0, 0, 0, 0], 'There is no data'],
  [undefined, 'There is no data'],
])('an account of the age %j was created "%s"', (created, text) => {
  expect(accountAgeText(t, created)).toBe(text);
});

test.each([
  [null, '00 m.  00 s.'],
  ['65.9', '01 m.  05 s.'],
  [3725, '01 h. 02 m.  05 s.'],
  [90_061, '25 h. 01 m.  01 s.'],
])('an average of %s seconds reads "%s"', (seconds, text) => {
  expect(timeFormat(t, seconds)).toBe(text);
});

test.each([
  [[5, 3, 0, 1], '1 d. 00:03:05'],
  [[5, 3], '0 d. 00:03:05'],
  [[0, 0, 10, 12], '12 d. 10:00:00'],
])('a deal that took %j reads "%s"', (span, text) => {
  expect(executionTimeText(t, span)).toBe(text);
});

test.each([
  [{ percent: 93, good: 14, normal: 0, bad: 1 }, '(15, 93% (+14/0/-1))'],
  [undefined, '(15, 0% (+0/0/-0))'],
])('an author rated %j reads "%s"', (rating, text) => {
  expect(authorFiguresText({ user_amount_operations: 15, user_rating: rating })).toBe(text);
});
