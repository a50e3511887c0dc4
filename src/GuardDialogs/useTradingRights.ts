import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized } from '@/store/selectors';
import {
  getCheckSubscriptionsZor,
  getListCheckSubscriptions,
  getListTypesSubscriptions,
} from '@/store/settings/settingsActions';

/** At each focus, reads the subscriptions and the ZOR allowance by which the offer screens let the user trade. */
export function useTradingRights(): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAuthorized = useAppSelector(selectIsAuthorized);

  useEffect(() => {
    if (!isFocused || !isAuthorized) return;
    void dispatch(getListCheckSubscriptions());
    void dispatch(getListTypesSubscriptions());
    void dispatch(getCheckSubscriptionsZor());
  }, [dispatch, isFocused, isAuthorized]);
}
