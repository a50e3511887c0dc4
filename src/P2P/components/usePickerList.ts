import { useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { isRejected } from '@/core/api/answer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

/** Loads what a picker of a filter chooses from, again in another language. Gives the picker its list, and how it stands. */
export function usePickerList<Row>(getList: (() => RequestThunk<unknown>) | undefined, list: Row[]) {
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectLang);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = () => {
    if (!getList) return;
    setState('loading');
    void dispatch(getList()).then((answer) => {
      if (answer.kind !== 'cancelled') setState(isRejected(answer) ? 'failed' : 'loaded');
    });
  };
  useLoadOnFocus((reason) => reason === 'focus' && load(), lang);

  return {
    list,
    isRefreshData: state === 'loading' && list.length === 0,
    onRetry: state === 'failed' ? load : undefined,
  };
}
