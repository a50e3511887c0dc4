import { useEffect } from 'react';

import { prefetchBackdrop } from '@/components/entry/Backdrop';
import { preloadScreens } from '@/components/stack/lazyScreen';
import { UnfinishedEditNotice } from '@/Exchange/UnfinishedEditNotice';
import { useAppDispatch, useIsDarkMode } from '@/store/hooks';
import { finishLogout } from '@/store/settings/actions/logout';

import { UpdateModalContainer } from './UpdateModal/UpdateModalContainer';
import { useLiveAppData } from './useLiveAppData';

/** Leaves the network to the first requests and pictures for a moment. */
const PRELOAD_DELAY_MS = 300;

/** All that the first screen does not wait for: requests, the feed, and the code of the other screens. */
export function AfterFirstScreen() {
  const isDark = useIsDarkMode();
  const dispatch = useAppDispatch();
  useLiveAppData();
  useEffect(() => void dispatch(finishLogout()), [dispatch]);
  useEffect(() => {
    const preload = () => void preloadScreens().then(() => prefetchBackdrop('noInternet', isDark));
    const timer = setTimeout(preload, PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDark]);

  return (
    <>
      <UpdateModalContainer />
      <UnfinishedEditNotice />
    </>
  );
}
