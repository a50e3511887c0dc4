import { randomBytes } from '@/platform/randomBytes';

import { characterClasses, classesOf, classNames } from './characterClasses';
import { $PasswordGenerator } from './PasswordGenerator';
import { PasswordValidator } from './PasswordValidator';
import { generateCryptoValue } from './randomNumbers';

jest.mock('@/platform/randomBytes', () => ({
  randomBytes: jest.fn(jest.requireActual('@/platform/randomBytes').randomBytes),
}));

function brokenRules(text: string) {
  const { lengthValidation, ...others } = new PasswordValidator().getValidationFields(text).validation;
  const flags = Object.entries(others).map(([name, { result }]) => [name.replace('Validation', ''), result] as const);
  return [...Object.entries(lengthValidation.result), ...flags].filter(([, isMet]) => !isMet).map(([name]) => name);
}

describe('the rules', () => {
  it.each([
    ['Aa1!aaaa', []],
    [' Aa1!\u00A0aa\u3000aa\n', []],
    ['Aa1! aaa', ['min']],
    ['Aa1!'.repeat(64), []],
    [`${'Aa1!'.repeat(64)}a`, ['max']],
    ['Aa1!!1aA', ['mirror']],
    ['Aa1!x!1aA', []],
    ['Aa1`aaaa', ['specialCharacters', 'forbiddenSymbols']],
    ['Яa1!aaaa', ['upperLetters', 'forbiddenSymbols']],
    ['Aé1!😀😀', ['lowerLetters', 'forbiddenSymbols']],
    ['', ['min', 'mirror', 'digits', 'lowerLetters', 'upperLetters', 'specialCharacters', 'forbiddenSymbols']],
  ])('%j breaks %j', (text, broken) => expect(brokenRules(text)).toEqual(broken));

  it('allow all printable ASCII but the blank and the grave accent', () => {
    const printable = Array.from({ length: 94 }, (_, index) => String.fromCharCode(0x21 + index));
    expect(Object.values(characterClasses).join('').split('').sort()).toEqual(printable.filter((c) => c !== '`'));
  });

  it('take false and 0 as values, and null as the default', () => {
    const validator = new PasswordValidator({ _mirrored: false, _includeDigits: null, _minPasswordLength: 0 });
    const answer = validator.getValidationFields('');
    expect(answer.validation).toMatchObject({ lengthValidation: { result: { min: true } }, digitsValidation: {} });
    expect(answer.validation).not.toHaveProperty('mirrorValidation');
    expect(answer).not.toHaveProperty('points');
  });

  it.each([
    ['aaaaaaaaaЯ', 18, 0],
    ['Aa1!aaaa', 19, 1],
    ['Aa1!aaaa!!', 27, 2],
  ])('score %j with %i points, level %i', (text, result, type) => {
    const validator = new PasswordValidator({ _enablePasswordPointsCalculate: true });
    expect(validator.getValidationFields(text).points).toEqual({ result, type });
  });
});

describe('the generator', () => {
  const shares = (password: string) =>
    classNames.map((name) => classesOf(password).filter((own) => own === name).length);

  it('makes passwords that meet every rule, with the classes in no fixed order', () => {
    const passwords = Array.from({ length: 200 }, () => new $PasswordGenerator().generatePassword(generateCryptoValue));
    expect(passwords.flatMap(brokenRules)).toEqual([]);
    expect(new Set(passwords.map((password) => shares(password).join()))).toEqual(new Set(['3,3,3,3']));
    expect(new Set(passwords.map((password) => classesOf(password)[0])).size).toBe(4);
  });

  it('shares the length among the classes that are on', () => {
    const password = new $PasswordGenerator({ _passwordLength: 8, _lowercase: false }).generatePassword();
    expect(shares(password)).toEqual([3, 0, 3, 2]);
  });

  it('refuses to go without a class', () => {
    const none = { _uppercase: false, _lowercase: false, _numbers: false, _symbols: false };
    expect(() => new $PasswordGenerator(none)).toThrow(RangeError);
  });
});

it.each([
  [0, 9, { 0: 26, 1: 26, 2: 25, 3: 26, 4: 25, 5: 26, 6: 25, 7: 26, 8: 25, 9: 26 }],
  [0.2, 2.5, { 1: 86, 2: 85, 3: 85 }],
  [4, 4, { 4: 256 }],
])('spreads the 256 bytes from %d to %d', (lower, upper, expected) => {
  const counts: Record<number, number> = {};
  for (let byte = 0; byte < 256; byte++) {
    jest.mocked(randomBytes).mockReturnValueOnce(Uint8Array.of(byte));
    const value = generateCryptoValue(lower, upper);
    counts[value] = (counts[value] ?? 0) + 1;
  }
  expect(counts).toEqual(expected);
});
