import { getRandomInt } from '@/core/secrets/getRandomInt';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const PHRASE_LENGTH = 13;

/** Nobody may foresee it, or a signature made earlier would pass as proof. */
export const generatePhraseForSigning = (): string =>
  Array.from({ length: PHRASE_LENGTH }, () => ALPHABET[getRandomInt(0, ALPHABET.length - 1)]).join('');

const levelColors = ['#204F75', '#9C8566', '#DADADA', '#D9C542', '#9B111E', '#3F18EA', '#28C257', '#B5D9E5', '#0C8BDB'];

export const returnColorLevel = (level: number): string => levelColors[level - 1] ?? 'transparent';
