import { countDigitsForCcy, trimNumber } from '@/core/appHelpers';

const MAX_WHOLE_DIGITS = 12;

/** What a typed amount becomes when its field is left: its first 12 whole digits and the coin's decimals. */
export const settleAmount = (ticker: string, text: string): string => {
  const plain = text.trim().replace(/^\d+/, (whole) => whole.slice(0, MAX_WHOLE_DIGITS));
  return trimNumber(plain, countDigitsForCcy(ticker));
};
