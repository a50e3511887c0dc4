import { isSignInEmail, isSignUpEmail } from './emailRules';

it.each([
  ['anna@example.com', true, true],
  ['иван@почта.рф', true, true],
  ['anna+tag@example.com', true, true],
  ['mail to anna@example.com', true, true],
  ['anna@exam\\ple.com', true, false],
  ['ё@example.com', false, false],
  ['anna@example', false, false],
  ['anna@example.', false, false],
  ['@example.com', false, false],
  ['anna@example.com😀', false, false],
])('%j: sign-in %s, sign-up %s', (text, signsIn, signsUp) => {
  expect([isSignInEmail(text), isSignUpEmail(text)]).toEqual([signsIn, signsUp]);
});
