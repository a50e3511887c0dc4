import type { DepthPoint } from '../protocol';

/** The chart knows equal steps only. With so many, no eye can tell how far a level is from its true place. */
export const STEPS = 1000;

/** Places prices on the steps between the lowest and the highest one of `points`. */
export function depthScale(points: DepthPoint[]) {
  const prices = points.map(({ x }) => x);
  const lowest = Math.min(...prices);
  const range = Math.max(...prices) - lowest || 1;
  const stepOf = (price: number) => Math.round(((price - lowest) / range) * STEPS);

  return {
    stepOf,
    priceAt: (step: number) => lowest + (range * step) / STEPS,
    /** The amount at each step that has one. Of levels that share a step, the outer one counts the others in. */
    totalsOf: (side: DepthPoint[]): Map<number, number> => {
      const totals = new Map<number, number>();
      for (const { x, y } of side) totals.set(stepOf(x), Math.max(y, totals.get(stepOf(x)) ?? 0));
      return totals;
    },
    /** So many tell the marks of the axis apart. */
    decimals: Math.min(8, Math.max(0, 2 - Math.floor(Math.log10(range)))),
  };
}

/** The level whose price is next to this one. */
export const nearestIndex = (points: DepthPoint[], price: number): number =>
  points.reduce(
    (best, { x }, index) => (Math.abs(x - price) < Math.abs((points[best]?.x ?? Infinity) - price) ? index : best),
    0,
  );
