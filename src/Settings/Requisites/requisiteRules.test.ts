import { fieldsToSend, searchRequisites } from './requisiteRules';

const long = (length: number) => ` ${'x'.repeat(length)} `;

test.each([
  [long(3), long(3), '', true],
  [long(60), long(19), long(90), true],
  [long(3), '', long(3), true],
  [long(2), long(3), '', false],
  [long(61), long(3), '', false],
  [long(3), '', '', false],
  [long(3), long(2), long(3), false],
  [long(3), long(20), '', false],
  [long(3), '', long(91), false],
  [long(3), long(3), '   ', false],
])('form %# can be sent or not', (name, number, description, canBeSent) => {
  const trimmed = { name: name.trim(), number: number.trim(), description: description.trim() };
  expect(fieldsToSend({ name, number, description })).toEqual(canBeSent ? trimmed : undefined);
});

test.each([
  ['  ', [1, 2]],
  ['.*', [1, 2]],
  ['(40', [1]],
  ['BANK', [2]],
  ['^c|^s', [1, 2]],
  ['undefined', []],
])('the search "%s"', (search, ids) => {
  const requisites = [
    { id: 1, name: 'Card', number: '4000' },
    { id: 2, name: 'Savings', description: 'Northern bank' },
  ];
  expect(searchRequisites(requisites, search).map(({ id }) => id)).toEqual(ids);
});
