import { getCountUnreadMessagesInP2POrders, getP2P } from '@/P2P/state';
import { checkTechnicalWork } from '@/store/app/appActions';
import { getUnreadedNotifications } from '@/store/notificationsUnreaded/unreadNotificationsActions';
import { selectIsAuthorized } from '@/store/selectors';
import { probeBiometrics } from '@/store/settings/actions/preferences';
import { checkMoratorium } from '@/store/settings/actions/restrictions';
import type { AppThunk, RequestThunk } from '@/store/types';
import { getWallets } from '@/Wallet/state';

/** Reads what the application shows whichever screen is open. */
export const loadAppData = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  void dispatch(probeBiometrics());
  void dispatch(checkTechnicalWork());
  const reads: RequestThunk[] = [getP2P()];
  if (selectIsAuthorized(getState()))
    reads.push(getUnreadedNotifications(), getWallets(), checkMoratorium(), getCountUnreadMessagesInP2POrders());
  return Promise.all(reads.map((read) => dispatch(read)));
};
