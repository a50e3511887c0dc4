import { coins } from '../coins';
import { cut, groupThousands, isNumeric, type Numeric, round, toPlain } from '../decimal';

/** Rounded to 8 or 2 decimals, as text. The ticker "NO" gives the number itself, and what is no number gives 0. */
export const fixedNumber = (value: Numeric, ticker?: string | null): string | number => {
  if (!isNumeric(value)) return 0;
  const key = ticker?.toUpperCase() ?? '';
  if (key === 'NO') return Number(value);
  const coin = coins[key];
  return round(value, coin?.fixedDecimals ?? coin?.decimals ?? 2);
};

/** Cut toward zero, as plain text: never more than the balance that it came from. */
export const trimNumber = (value: Numeric, digits = 2): string => cut(value, digits);

/** An amount as it is shown: "1,234.5". */
export const trimSeparator = (value: Numeric, digits = 2): string => groupThousands(cut(value, digits));

export const getNoExponentValue = (value: Numeric): string => toPlain(value);

export const addSeparator = (value: Numeric): string => groupThousands(toPlain(value));
