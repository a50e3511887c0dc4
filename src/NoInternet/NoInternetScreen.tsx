import { useEffect, useState } from 'react';

import { FullScreenNotice } from '@/components/entry/FullScreenNotice';
import { FullScreenModal } from '@/components/windows/FullScreenModal';
import { useTranslate } from '@/core/localeService';
import { RootToast } from '@/core/toast';
import { isOnline, watchNetwork } from '@/platform/network';

/** Lies over all screens and windows while the device is offline, so that the user comes back to the same place. */
export function NoInternetScreen() {
  const t = useTranslate();
  const [online, setOnline] = useState(true);
  useEffect(() => watchNetwork(setOnline), []);

  const title = t('noInternet.noInternetConnection');
  const retry = async () => {
    if (await isOnline()) setOnline(true);
    else RootToast.show({ message: title, type: 'error' });
  };

  return (
    <FullScreenModal isUrgent visible={!online} label={title}>
      <FullScreenNotice picture="noInternet" title={title} onRetry={retry} />
    </FullScreenModal>
  );
}
