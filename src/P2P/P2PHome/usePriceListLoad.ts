import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getP2P } from '../state/p2p/p2pActions';
import { selectIsP2PLoading } from '../state/selectors';

export type PriceListLoad = { isFirstRunning: boolean; isRunning: boolean; reload: () => void };

/** Loads the price list when the screen opens. The app container loads it again at each return to the foreground. */
export function usePriceListLoad(): PriceListLoad {
  const dispatch = useAppDispatch();
  const isRunning = useAppSelector(selectIsP2PLoading);
  // Other requests share the slice's flag, so only the screen's own request tells when the first load is over.
  const [isFirstRunning, setIsFirstRunning] = useState(true);

  useEffect(() => {
    void dispatch(getP2P()).then(() => setIsFirstRunning(false));
  }, [dispatch]);

  const reload = () => {
    if (!isRunning) void dispatch(getP2P());
  };

  return { isFirstRunning, isRunning, reload };
}
