import { isRecord } from '@/core/answer';
import { getCourseLocation } from '@/core/appHelpers';
import { useChannel } from '@/core/useChannel';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getP2PCourseFromSocket } from '../state/p2pActions';
import type { PriceMap } from '../state/p2pRecords';
import { selectP2PTickers } from '../state/selectors';

/** Keeps the whole price list live, the coins that this screen does not show included. It draws nothing. */
export function RateFeeds() {
  return useAppSelector(selectP2PTickers).map((ticker) => <RateFeed key={ticker} ticker={ticker} />);
}

function RateFeed({ ticker }: { ticker: string }) {
  const dispatch = useAppDispatch();
  useChannel<PriceMap | null>(
    `mobile_course_socket_${getCourseLocation(ticker)}_${ticker.toUpperCase()}`,
    ({ data }) => {
      if (data === null || isRecord(data)) dispatch(getP2PCourseFromSocket(ticker, data));
    },
  );
  return null;
}
