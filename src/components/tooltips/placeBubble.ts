import type { LayoutRectangle } from 'react-native';

export type Placement = 'top' | 'bottom';
type Size = { width: number; height: number };

/** Between a bubble and its anchor. */
const GAP = 10;
/** Keeps the arrow clear of the bubble's round corners. */
const ARROW_MARGIN = 12;

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** Puts a bubble on the wanted side of its anchor, or on the other if only that has room, and never outside `area`. */
export function placeBubble(anchor: LayoutRectangle, bubble: Size, area: LayoutRectangle, wanted: Placement) {
  const tops = { top: anchor.y - GAP - bubble.height, bottom: anchor.y + anchor.height + GAP };
  const lowest = area.y + area.height - bubble.height;
  const fits = (side: Placement) => tops[side] >= area.y && tops[side] <= lowest;
  const other: Placement = wanted === 'top' ? 'bottom' : 'top';
  const side = !fits(wanted) && fits(other) ? other : wanted;

  const middle = anchor.x + anchor.width / 2;
  const left = clamp(middle - bubble.width / 2, area.x, area.x + area.width - bubble.width);
  const arrowLeft = clamp(middle - left, ARROW_MARGIN, bubble.width - ARROW_MARGIN);
  return { side, left, top: clamp(tops[side], area.y, lowest), arrowLeft };
}
