/** A text of the service, which sends one made of digits as a number. Anything else is the empty text. */
export const toText = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
