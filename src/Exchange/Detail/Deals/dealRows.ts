import { divide, isPositive, max, min, multiply, type Numeric } from '@/core/decimal';

import type { ExchangeDeal } from '../../state/records';

export type DealRow = { deal: ExchangeDeal; heading?: string };

/** The deals day by day, in the order in which the days first occur. The first deal of each but today carries its date. */
export function dealRows(deals: readonly ExchangeDeal[], today: string): DealRow[] {
  const days = [...new Set(deals.map(({ date }) => date))];
  return days.flatMap((day) =>
    deals
      .filter(({ date }) => date === day)
      .map((deal, index) => ({ deal, heading: index === 0 && day !== today ? day : undefined })),
  );
}

/** How much of its row a deal's bar takes, in percent; 0 without an amount to measure by. */
export const barShare = (sum: Numeric, lenghtRow: Numeric): number =>
  isPositive(lenghtRow) ? Number(max(0, min(100, divide(multiply(sum, 100), lenghtRow)))) : 0;
