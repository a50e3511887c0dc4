import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';
import { UNKNOWN_FIGURE, formatWorth } from '@/core/helpers/formatWorth';

/** "1,234.5 BTC": cut to the decimals of the coin or national currency. */
export function formatAmount(amount: Numeric, ticker: string): string {
  if (amount === undefined || amount === null) return UNKNOWN_FIGURE;
  return `${trimSeparator(amount, countDigitsForCcy(ticker))} ${ticker}`;
}

/** What an amount of coins is worth at a price: "~1,234.5 USD". */
export function formatFiatValue(amount: Numeric, price: Numeric, currency: string): string {
  const worth = formatWorth(amount, price, currency, () => countDigitsForCcy(currency));
  return worth === UNKNOWN_FIGURE ? worth : `~${worth}`;
}
