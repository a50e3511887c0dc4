export const characterClasses = {
  uppercase: 'ABCDEFGHIJKLMNOPQRSTUVWXYZ',
  lowercase: 'abcdefghijklmnopqrstuvwxyz',
  numbers: '0123456789',
  /** All punctuation of ASCII but the grave accent. */
  symbols: '!"#$%&\'()*+,-./:;<=>?@[\\]^_{|}~',
};

export type CharacterClass = keyof typeof characterClasses;

export const classNames = Object.keys(characterClasses) as CharacterClass[];

/** The class of each UTF-16 unit of the text; undefined for one that no password may hold. */
export const classesOf = (text: string) =>
  text.split('').map((character) => classNames.find((name) => characterClasses[name].includes(character)));
