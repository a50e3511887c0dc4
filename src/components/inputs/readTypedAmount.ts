const AMOUNT = /^(\d+\.?\d*)?$/;

/** The text of an amount field with its comma read as a point, or undefined unless it is digits with at most one point after them. */
export function readTypedAmount(typed: string): string | undefined {
  const text = typed.replace(',', '.');
  return AMOUNT.test(text) ? text : undefined;
}
