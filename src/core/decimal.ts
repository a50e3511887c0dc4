// Exact arithmetic on decimal texts. Whatever is no finite number counts as 0, so "NaN" is never shown or sent.
import BigNumber from 'bignumber.js';

export type Numeric = string | number | null | undefined;

// The range keeps a text such as "1e999999999" from being written out in full.
const Exact = BigNumber.clone({ DECIMAL_PLACES: 30, ROUNDING_MODE: BigNumber.ROUND_DOWN, RANGE: 400 });
const ZERO = new Exact(0);
const NUMBER = /^[+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d+)?$/i;

const parse = (value: Numeric): BigNumber | undefined => {
  const text = String(value).trim();
  const number = NUMBER.test(text) ? new Exact(text) : undefined;
  return number?.isFinite() ? number : undefined;
};
const exact = (value: Numeric): BigNumber => parse(value) ?? ZERO;
const write = (number: BigNumber): string => (number.isFinite() ? number.toFixed() : '0');

/** Whether a value of the service is a number at all. Typed texts go through `isAmount`. */
export const isNumeric = (value: Numeric): boolean => parse(value) !== undefined;

/** Without exponent and trailing zeros: 5e-8 gives "0.00000005". */
export const toPlain = (value: Numeric): string => write(exact(value));

export const add = (...values: Numeric[]): string =>
  write(values.reduce<BigNumber>((sum, value) => sum.plus(exact(value)), ZERO));
export const subtract = (value: Numeric, ...others: Numeric[]): string => write(exact(value).minus(add(...others)));
export const multiply = (value: Numeric, ...others: Numeric[]): string =>
  write(others.reduce<BigNumber>((product, other) => product.times(exact(other)), exact(value)));
/** Cut after 30 decimals, so divide last. A division by 0 gives "0". */
export const divide = (value: Numeric, divisor: Numeric): string => write(exact(value).div(exact(divisor)));
export const remainder = (value: Numeric, divisor: Numeric): string => write(exact(value).mod(exact(divisor)));
export const percentOf = (value: Numeric, percent: Numeric): string => multiply(value, percent, '0.01');
export const abs = (value: Numeric): string => write(exact(value).abs());

/** -1, 0 or 1, as a sort wants it. */
export const compare = (a: Numeric, b: Numeric): number => exact(a).comparedTo(exact(b)) ?? 0;
export const isEqual = (a: Numeric, b: Numeric): boolean => compare(a, b) === 0;
export const isGreater = (a: Numeric, b: Numeric): boolean => compare(a, b) > 0;
export const isLess = (a: Numeric, b: Numeric): boolean => compare(a, b) < 0;
export const isZero = (value: Numeric): boolean => isEqual(value, 0);
export const isPositive = (value: Numeric): boolean => isGreater(value, 0);
export const min = (a: Numeric, b: Numeric): string => toPlain(isLess(b, a) ? b : a);
export const max = (a: Numeric, b: Numeric): string => toPlain(isGreater(b, a) ? b : a);

/** At most `digits` decimals, cut toward zero. */
export const cut = (value: Numeric, digits: number): string => write(exact(value).dp(digits, BigNumber.ROUND_DOWN));
/** At most `digits` decimals, and never less than the value. */
export const roundUp = (value: Numeric, digits: number): string => write(exact(value).dp(digits, BigNumber.ROUND_CEIL));
/** At most `digits` decimals; a half goes away from zero. */
export const round = (value: Numeric, digits: number): string =>
  write(exact(value).dp(digits, BigNumber.ROUND_HALF_UP));
/** Exactly `digits` decimals, cut or filled with zeros. */
export const withDecimals = (value: Numeric, digits: number): string => new Exact(cut(value, digits)).toFixed(digits);

/** Commas between the thousands of a plain decimal text. */
export const groupThousands = (plain: string): string =>
  plain.replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));

/** Whether a typed or scanned text is an amount: digits with at most one point, no sign, no exponent. */
export const isAmount = (text: string): boolean => /^(\d+(\.\d*)?|\.\d+)$/.test(text);
