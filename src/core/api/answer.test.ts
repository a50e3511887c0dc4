import { errorText, fieldError } from './answer';

it.each([
  [{ params: 'At least <b>5</b> <strong>BTC</strong>' }, 'At least 5 BTC'],
  [{ params: { address: [], amount: ['Too low', 'Too odd'] } }, 'Too low'],
  [{ data: 'Refused' }, 'Refused'],
  [{ params: '<span style="color:#FF0000">Limit < 5</span> BTC' }, 'Limit < 5 BTC'],
  [{ params: 30 }, undefined],
  [{ params: null }, undefined],
])('finds in %j the text %p', (failure, expected) => {
  expect(errorText(failure)).toBe(expected);
});

it('takes field errors in the order in which they are asked for', () => {
  const failure = { params: { amount: ['Too low'], pinCode: ['Wrong PIN'] } };
  expect(fieldError(failure, 'address', 'pinCode', 'amount')).toBe('Wrong PIN');
  expect(fieldError(failure, 'address')).toBeUndefined();
});
