import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized } from '@/store/selectors';
import {
  getCheckSubscriptionsZor,
  getListCheckSubscriptions,
  getListTypesSubscriptions,
} from '@/store/settings/actions/subscriptions';

/** Keeps current the subscriptions and the ZOR allowance by which the offer screens let the user trade. */
export function useTradingRights(): void {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);

  useLoadOnFocus(() => {
    if (!isAuthorized) return;
    void dispatch(getListCheckSubscriptions());
    void dispatch(getListTypesSubscriptions());
    void dispatch(getCheckSubscriptionsZor());
  }, String(isAuthorized));
}
