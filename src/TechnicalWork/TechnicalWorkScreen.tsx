import { useEffect, useState } from 'react';

import { useBackKey } from '@/components/stack/useBackKey';
import { translate } from '@/core/localeService';
import { push } from '@/core/navigationService';
import { RootToast } from '@/core/toast';
import { checkTechnicalWork } from '@/store/app/appActions';
import { useAppDispatch } from '@/store/hooks';

import { TechnicalWork } from './TechnicalWork';

const LOCK_MS = 30_000;

/** The button only asks whether the work is over: any answer that succeeds leads to the start-up screen. */
export function TechnicalWorkScreen() {
  const dispatch = useAppDispatch();
  const [isResting, setIsResting] = useState(false);
  useBackKey();

  useEffect(() => {
    if (!isResting) return undefined;
    const timer = setTimeout(() => setIsResting(false), LOCK_MS);
    return () => clearTimeout(timer);
  }, [isResting]);

  const check = async () => {
    const answer = await dispatch(checkTechnicalWork());
    if (answer.kind !== 'failure') return;
    RootToast.show({ message: translate('technicalWork.technicalWorkIsInProgress'), type: 'error' });
    setIsResting(true);
  };

  return (
    <TechnicalWork disabled={isResting} onCheck={() => void check()} onOpenPage={(url) => push('WebViewer', { url })} />
  );
}
