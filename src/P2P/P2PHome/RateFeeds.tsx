import { useState } from 'react';

import { isRecord } from '@/core/api/answer';
import { getCourseLocation } from '@/core/appHelpers';
import { createInbox } from '@/core/feed/createInbox';
import { useSteadyChannel } from '@/core/feed/useChannel';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PriceMap } from '@/store/priceList';

import { getP2PCourseFromSocket } from '../state/p2p/p2pActions';
import { selectPricedTickers } from '../state/selectors';

type RateAction = ReturnType<typeof getP2PCourseFromSocket>;

// A rate redraws every fiat value that depends on it, and nobody reads figures that change more often than this.
const REDRAW_PAUSE = 500;

/** Keeps the whole price list live, the coins that this screen does not show included. It draws nothing. */
export function RateFeeds() {
  const dispatch = useAppDispatch();
  const tickers = useAppSelector(selectPricedTickers);
  const [inbox] = useState(() => createInbox<RateAction>(dispatch, REDRAW_PAUSE));

  return tickers.map((ticker) => <RateFeed key={ticker} ticker={ticker} onRate={inbox.put} />);
}

function RateFeed({ ticker, onRate }: { ticker: string; onRate: (action: RateAction) => void }) {
  const channel = `mobile_course_socket_${getCourseLocation(ticker)}_${ticker.toUpperCase()}`;
  useSteadyChannel<PriceMap | null>(channel, ({ data }) => {
    if (data === null || isRecord(data)) onRate(getP2PCourseFromSocket(ticker, data));
  });
  return null;
}
