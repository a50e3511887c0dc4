import { useEffect, useState } from 'react';

import { useBackKey } from '@/components/stack/useBackKey';
import { translate } from '@/core/localeService';
import { push } from '@/core/navigationService';
import { RootToast } from '@/core/toast';
import { checkTechnicalWork } from '@/store/app/appActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { TechnicalWork } from './TechnicalWork';

const LOCK_MS = 30_000;

/** The button only asks whether the work is over: any answer that succeeds leads to the start-up screen. */
export function TechnicalWorkScreen() {
  const dispatch = useAppDispatch();
  const isTechWork = useAppSelector((state) => state.app.isTechWork);
  const [wasPressed, setWasPressed] = useState(false);
  const [hasWaited, setHasWaited] = useState(false);
  useBackKey();

  // Each check lowers `isTechWork` as it starts and raises it again when it fails.
  const hasFailed = wasPressed && isTechWork;
  useEffect(() => {
    if (!hasFailed) return undefined;
    RootToast.show({ message: translate('technicalWork.technicalWorkIsInProgress'), type: 'error' });
    const timer = setTimeout(() => setHasWaited(true), LOCK_MS);
    return () => {
      clearTimeout(timer);
      setHasWaited(false);
    };
  }, [hasFailed]);

  const check = () => {
    void dispatch(checkTechnicalWork());
    setWasPressed(true);
  };

  return (
    <TechnicalWork
      disabled={hasFailed && !hasWaited}
      onCheck={check}
      onOpenPage={(url) => push('WebViewer', { url })}
    />
  );
}
