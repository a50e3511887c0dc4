import BigNumber from 'bignumber.js';

/** Exact decimals that cut toward zero and never print an exponent, in JSON neither. */
export const Decimal = BigNumber.clone({ EXPONENTIAL_AT: 1e9, ROUNDING_MODE: BigNumber.ROUND_DOWN });
export type Decimal = BigNumber;

export type Amount = Decimal | string;

export const isPlainDecimal = (text: string): boolean => /^\d+(\.\d+)?$/.test(text);
