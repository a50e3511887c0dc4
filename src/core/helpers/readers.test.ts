import { toFlag } from './toFlag';
import { toList, toRecords } from './toList';

it.each([
  [[true, 1, '1', 'true', 'yes', 7, { id: 1 }, [1]], true],
  [[false, 0, '0', 'false', 'False', '', 'null', null, undefined, {}, []], false],
])('reads a flag in %j as %s', (values, expected) => {
  expect(values.map(toFlag)).toEqual(values.map(() => expected));
});

it('reads a list in each form that the service gives it, and nothing else as one', () => {
  const [a, b] = [{ id: 1 }, { id: 2 }];
  expect([[a, b], { 0: a, 2: b }, [a, null, b], null, {}, []].map(toRecords)).toEqual([
    [a, b],
    [a, b],
    [a, b],
    [],
    [],
    [],
  ]);
  expect([undefined, 'none', 0, { error: 'No' }, ['No']].map(toRecords)).toEqual(Array(5).fill(undefined));
  expect(toList({ 1: 'en', 4: 'ru' })).toEqual(['en', 'ru']);
});
