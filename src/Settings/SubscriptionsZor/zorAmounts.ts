import { isLess, multiply } from '@/core/decimal';

/** The contribution and the limit that it buys. Below the minimum only the typed one of them changes. */
export type ZorAmounts = { countBTC: string; countZOR: string; isTooSmall: boolean };

export const leastAmounts: ZorAmounts = { countBTC: '0.0001', countZOR: '0.01', isTooSmall: false };

const sides = {
  countBTC: { other: 'countZOR', rate: '100' },
  countZOR: { other: 'countBTC', rate: '0.01' },
} as const;

export type AmountField = keyof typeof sides;

export function typeAmount(amounts: ZorAmounts, field: AmountField, text: string): ZorAmounts {
  const { other, rate } = sides[field];
  if (isLess(text, leastAmounts[field])) return { ...amounts, [field]: text, isTooSmall: true };
  return { ...amounts, [field]: text, [other]: multiply(text, rate), isTooSmall: false };
}

const withoutLastPoint = (text: string) => text.replace(/\.$/, '');

/** What is confirmed and sent: the texts as they stand, but "1." is no number to the service. */
export const purchaseOf = ({ countBTC, countZOR }: ZorAmounts) => ({
  countBTC: withoutLastPoint(countBTC),
  countZOR: withoutLastPoint(countZOR),
});
