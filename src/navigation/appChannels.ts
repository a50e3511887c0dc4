// What the application hears whichever screen is open.
import { isRecord } from '@/core/api/answer';
import { getDeviceId } from '@/core/appHelpers';
import { toServiceDate } from '@/core/dates';
import { deviceStorage } from '@/core/deviceStorage';
import { socketClient, type SocketMessage, type SocketSubscription } from '@/core/feed/socketClient';
import { unreadMessagesChannel } from '@/core/feed/unreadMessagesChannel';
import { toId } from '@/core/helpers/toId';
import { restart, showTechnicalWork } from '@/core/navigationService';
import { serviceClock } from '@/core/serviceClock';
import { changeCountOrdersWithUnreadedMessages } from '@/P2P/state';
import type { NotificationRecord } from '@/store/notificationsUnreaded/records';
import { getNewUnreadNotificationFromSocket } from '@/store/notificationsUnreaded/unreadNotificationsActions';
import { selectIsAuthorized } from '@/store/selectors';
import {
  checkMoratoriumFromSocket,
  checkTechnicalWorkBanner,
  hideBannerForTechWork,
} from '@/store/settings/actions/restrictions';
import type { AppDispatch, AppThunk } from '@/store/types';
import { type BalanceMessage, changeBalanceFromSocket } from '@/Wallet/state';

const takeNotice =
  ({ data }: SocketMessage): AppThunk =>
  (dispatch, getState) => {
    const notice = isRecord(data) && isRecord(data.lastMessage) ? data.lastMessage : undefined;
    const id = toId(notice?.id);
    if (id === undefined || typeof notice?.body !== 'string' || !selectIsAuthorized(getState())) return;
    dispatch(
      getNewUnreadNotificationFromSocket({
        ...(notice as NotificationRecord),
        id,
        date: toServiceDate(serviceClock.now()),
      }),
    );
  };

export const takeUnreadCount =
  (message: SocketMessage): AppThunk =>
  (dispatch) => {
    if (/^\d+$/.test(String(message.data))) dispatch(changeCountOrdersWithUnreadedMessages(message));
  };

/** `activate` and `id` count only as texts. */
export const followMaintenance =
  ({ data }: SocketMessage): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!isRecord(data)) return;
    const id = data.id ?? '';
    const isOn = data.activate === '0' && (id === '' || id === '2');
    await deviceStorage.trySetItem('isTechnicalWork', String(isOn));
    if (isOn) {
      dispatch(hideBannerForTechWork());
      showTechnicalWork();
    } else if (id !== '1') restart();
  };

/** Subscribes the channels of the device and, given a user, the user's own. Gives the function that releases them. */
export function subscribeAppChannels(dispatch: AppDispatch, userId: number | null): () => void {
  const subscriptions: SocketSubscription[] = [];
  let isReleased = false;

  // Two of the names are digests, which take a moment.
  const listen = <Data>(name: string | Promise<string>, handler: (message: SocketMessage<Data>) => unknown) =>
    void Promise.resolve(name).then(
      (channel) => isReleased || subscriptions.push(socketClient.subscribe(channel, handler)),
      // Without a network there is no feed either; the reconnection subscribes again.
      () => undefined,
    );

  listen(
    getDeviceId().then((deviceId) => `mobile_user_notification_${deviceId}`),
    (message) => dispatch(takeNotice(message)),
  );
  if (userId) {
    listen<BalanceMessage['data']>(`changeUserBalance${userId}`, (message) =>
      dispatch(changeBalanceFromSocket(message)),
    );
    listen(unreadMessagesChannel(userId), (message) => dispatch(takeUnreadCount(message)));
    listen<never>(`userChangeMoratoriumStatus_${userId}`, (message) => dispatch(checkMoratoriumFromSocket(message)));
  }
  listen('TechnicalWork', (message) => dispatch(followMaintenance(message)));
  listen<never>('TechnicalWorksBanner', (message) => dispatch(checkTechnicalWorkBanner(message)));

  return () => {
    isReleased = true;
    for (const subscription of subscriptions) subscription.unsubscribe();
  };
}
