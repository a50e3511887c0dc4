import { getRandomInt } from '@/core/secrets/getRandomInt';

import { type CharacterClass, characterClasses, classNames } from './characterClasses';
import type { RandomFunction } from './randomNumbers';

/** Every class is drawn from unless it is switched off. */
type GeneratorOptions = { _passwordLength?: number | null } & Partial<Record<`_${CharacterClass}`, boolean | null>>;

function shakeString(text: string): string {
  const rest = text.split('');
  let shaken = '';
  while (rest.length > 0) shaken += rest.splice(getRandomInt(0, rest.length - 1), 1).join('');
  return shaken;
}

export class $PasswordGenerator {
  private readonly passwordLength: number;
  private readonly alphabets: string[];

  constructor(options: GeneratorOptions = {}) {
    this.passwordLength = options._passwordLength ?? 12;
    this.alphabets = classNames.filter((name) => options[`_${name}`] ?? true).map((name) => characterClasses[name]);
    if (this.alphabets.length === 0) throw new RangeError('A password needs at least one class of characters');
  }

  /** Draws from the classes in turn, so that each has its share, and then shuffles. */
  generatePassword(random: RandomFunction = getRandomInt): string {
    let drawn = '';
    while (drawn.length < this.passwordLength)
      for (const alphabet of this.alphabets.slice(0, this.passwordLength - drawn.length))
        drawn += alphabet.charAt(random(0, alphabet.length - 1));
    return shakeString(drawn);
  }
}
