import { type CharacterClass, classesOf } from './characterClasses';

export const MIN_PASSWORD_LENGTH = 8;
export const MAX_PASSWORD_LENGTH = 256;

const holds = (name: CharacterClass) => (text: string) => classesOf(text).includes(name);

export const deleteSpaces = (text: string) => text.replace(/\s/g, '');

export const checkMinLengthValidation = (text: string, minimum: number) => text.length >= minimum;
export const checkMaxLengthValidation = (text: string, maximum: number) => text.length <= maximum;
export const checkDigitsValidation = holds('numbers');
export const checkLowerLettersValidation = holds('lowercase');
export const checkUpperLettersValidation = holds('uppercase');
export const checkSpecialCharactersValidation = holds('symbols');
export const checkForbiddenSymbols = (text: string) => text !== '' && classesOf(text).every(Boolean);

const sliceReverseSecondHalf = (text: string) =>
  text
    .slice(text.length / 2)
    .split('')
    .reverse()
    .join('');

/** Only a text of even length can be a mirrored one. */
export const checkMirrorsValidator = (text: string) =>
  text.length % 2 === 1 || text.slice(0, text.length / 2) !== sliceReverseSecondHalf(text);

const points: Record<CharacterClass, number> = { lowercase: 2, numbers: 2, uppercase: 3, symbols: 4 };

/** The score, and its level from 0 to 2. */
export function calculatePasswordPoints(text: string, normal: number, high: number) {
  const result = classesOf(text).reduce((sum, name) => sum + (name ? points[name] : 0), 0);
  if (result >= high) return { result, type: 2 };
  return { result, type: result >= normal ? 1 : 0 };
}
