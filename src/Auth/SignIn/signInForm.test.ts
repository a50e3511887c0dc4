import * as rules from './signInForm';

const filled = { ...rules.emptySignInForm, email: 'anna@example.com', password: 'Aa1!aaaa' };
const none = rules.emptySignInForm.fieldErrors;

it.each<[string, Partial<rules.SignInForm>, boolean]>([
  ['a filled form', {}, false],
  ['no password', { password: '' }, true],
  ['a bad e-mail whose error has been cleared', { email: 'anna@' }, true],
  ['a refused method, which may be tried again', { fieldErrors: { ...none, selected2FA: 'No' } }, false],
  ['a code that is short without its blank', { is2FA: true, code: '12345 ' }, true],
  ['a long code', { is2FA: true, code: '12345678' }, false],
  ['a short security code', { is2FA: true, code: '123456', isSecurityAsked: true, security: ' 12345' }, true],
])('the button with %s', (_, change, isDisabled) => {
  expect(rules.checkDisable({ ...filled, ...change }, false)).toBe(isDisabled);
});

it('says what is wrong with the field being typed in, and clears what the service said of the other', () => {
  const short = rules.onChangePassword(rules.onChangeEmail(filled, 'anna@'), ' 1234567 ');
  expect(short.fieldErrors).toEqual({ ...none, email: 'Invalid Email', password: 'Invalid password' });
  const blamed = rules.withErrors(filled, { email: 'There is no such user' });
  expect(rules.onChangePassword(blamed, 'Aa1!aaab').fieldErrors).toEqual(none);
  expect(rules.onChangeEmail(short, 'anna').fieldErrors).toEqual({ ...none, email: 'Invalid Email' });
  expect(rules.onChangeEmail(short, ' ').fieldErrors).toEqual(none);
});

it('adds the errors of stage one to those shown, while those of stage two replace them', () => {
  const shown = rules.withErrors(filled, { email: 'Old' });
  const refused = { ...none, selected2FA: 'Method', code: 'Code' };
  expect(rules.loginError(shown, refused).fieldErrors).toEqual({ ...none, email: 'Old', selected2FA: 'Method' });
  expect(rules.loginConfirmError(shown, { ...none, code: 'Code' }).fieldErrors).toEqual({ ...none, code: 'Code' });
});

it.each(['email', 'password', 'selected2FA'] as const)('goes back to stage one when that refuses the %s', (field) => {
  const form = { ...filled, is2FA: true, code: '123456' };
  const errors = { ...none, [field]: 'No longer' };
  expect(rules.loginConfirmError(form, errors)).toEqual({ ...filled, fieldErrors: errors });
  expect(rules.loginConfirmError(form, { ...none, code: 'Wrong' }).is2FA).toBe(true);
});
