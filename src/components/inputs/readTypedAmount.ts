const AMOUNT = /^(\d+\.?\d*)?$/;

/** The text of an amount field with its comma read as a point, or undefined unless it is digits with at most one point after them. */
export function readTypedAmount(typed: string): string | undefined {
  const text = typed.replace(',', '.');
  return AMOUNT.test(text) ? text : undefined;
}

const isOneKeyMore = (before: string, after: string) =>
  Array.from(after, (_, place) => after.slice(0, place) + after.slice(place + 1)).includes(before);

/**
 * Whether `typed` came at once, as a pasted text does, and may mean a thousand times what it would be read as: "1,250" is
 * how this application itself writes 1250. `before` lists what the field may have held.
 */
export const isDoubtfulPaste = (typed: string, before: string[]): boolean =>
  /^[1-9]\d{0,2},\d{3}$/.test(typed) && !before.some((text) => isOneKeyMore(text, typed));
