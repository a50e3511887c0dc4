import { useEffect } from 'react';

import { prefetchBackdrop } from '@/components/entry/Backdrop';
import { preloadScreens } from '@/components/stack/lazyScreen';
import { UnfinishedEditNotice } from '@/Exchange/UnfinishedEditNotice';

import { UpdateModalContainer } from './UpdateModal/UpdateModalContainer';
import { useLiveAppData } from './useLiveAppData';

/** Leaves the network to the first requests and pictures for a moment. */
const PRELOAD_DELAY_MS = 300;

const preload = () => {
  prefetchBackdrop('noInternet');
  void preloadScreens();
};

/** All that the first screen does not wait for: requests, the feed, and the code of the other screens. */
export function AfterFirstScreen() {
  useLiveAppData();
  useEffect(() => {
    const timer = setTimeout(preload, PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <UpdateModalContainer />
      <UnfinishedEditNotice />
    </>
  );
}
