import { useIsFocused } from '@react-navigation/native';

import { useAppSelector } from '@/store/hooks';
import { selectPrice } from '@/store/prices';

import type { BookSideName } from '../../../state/records';
import { selectAsks, selectBids, selectOpenPair } from '../../../state/selectors';
import { isFiat } from '../form/units';

/** Follows the feed only while the tab is in sight. */
export function useBookSide(side: BookSideName) {
  const isFocused = useIsFocused();
  return useAppSelector(side === 'sale' ? selectAsks : selectBids, (drawn, held) => drawn === held || !isFocused);
}

/** The second ticker's price in `unit`; undefined when the unit is that ticker. */
export const useFiatRate = (unit: string) =>
  useAppSelector((state) => (isFiat(unit) ? selectPrice(state, selectOpenPair(state).last, unit) : undefined));
