import { add, compare, cut, divide, isAmount, multiply, subtract, toPlain, withDecimals } from './decimal';

it('reckons exactly where binary numbers do not', () => {
  expect(cut(multiply(0.57, 100), 2)).toBe('57');
  expect(add(0.1, '0.2')).toBe('0.3');
  expect(subtract('123456789012.12345678', '0.00000001', 1)).toBe('123456789011.12345677');
  expect(cut(divide(2, 3), 8)).toBe('0.66666666');
  expect(compare('9007199254740993', '9007199254740992')).toBe(1);
});

it('never writes a negative zero', () => {
  expect([cut('-0.001', 2), withDecimals('-0.001', 2), multiply(-1, 0)]).toEqual(['0', '0.00', '0']);
});

it.each([undefined, null, '', 'abc', '0x10', NaN, Infinity, '1e999999999'])('counts %p as 0', (value) => {
  expect([toPlain(value), add(value, 1), divide(1, value)]).toEqual(['0', '1', '0']);
});

it.each(['-5', '1e3', 'Infinity', 'NaN', '1.2.3', '1 2'])('does not take %p for an amount', (text) => {
  expect(isAmount(text)).toBe(false);
});
