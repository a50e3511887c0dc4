// What the application hears whichever screen is open.
import { isRecord } from '@/core/api/answer';
import { getDeviceId } from '@/core/appHelpers';
import { toServiceDate } from '@/core/dates';
import { socketClient, type SocketMessage, type SocketSubscription } from '@/core/feed/socketClient';
import { unreadMessagesChannel } from '@/core/feed/unreadMessagesChannel';
import { pause } from '@/core/helpers/pause';
import { toId } from '@/core/helpers/toId';
import { maintenance } from '@/core/maintenance';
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
  ({ data }: SocketMessage): AppThunk =>
  (dispatch) => {
    if (!isRecord(data)) return;
    const id = data.id ?? '';
    const isOn = data.activate === '0' && (id === '' || id === '2');
    if (isOn) dispatch(hideBannerForTechWork());
    if (isOn || id !== '1') maintenance.hearFeed(isOn);
  };

const RETRY_PAUSE = 5000;

/** Subscribes the channels of the device and, given a user, the user's own. Gives the function that releases them. */
export function subscribeAppChannels(dispatch: AppDispatch, userId: number | null): () => void {
  const subscriptions: SocketSubscription[] = [];
  let isReleased = false;

  const listen = <Data>(channel: string, handler: (message: SocketMessage<Data>) => unknown) =>
    subscriptions.push(socketClient.subscribe(channel, handler));

  /** For a name that is a digest. Its code may be out of reach, as a phone's identifier before the first unlocking. */
  const listenTo = async (name: () => Promise<string>, handler: (message: SocketMessage) => unknown): Promise<void> => {
    const channel = await name().catch(() => undefined);
    if (isReleased) return;
    if (channel) listen(channel, handler);
    else void pause(RETRY_PAUSE).then(() => listenTo(name, handler));
  };

  listen('TechnicalWork', (message) => dispatch(followMaintenance(message)));
  listen<never>('TechnicalWorksBanner', (message) => dispatch(checkTechnicalWorkBanner(message)));
  void listenTo(
    async () => `mobile_user_notification_${await getDeviceId()}`,
    (message) => dispatch(takeNotice(message)),
  );
  if (userId) {
    listen<BalanceMessage['data']>(`changeUserBalance${userId}`, (message) =>
      dispatch(changeBalanceFromSocket(message)),
    );
    listen<never>(`userChangeMoratoriumStatus_${userId}`, (message) => dispatch(checkMoratoriumFromSocket(message)));
    void listenTo(
      () => unreadMessagesChannel(userId),
      (message) => dispatch(takeUnreadCount(message)),
    );
  }

  return () => {
    isReleased = true;
    for (const subscription of subscriptions) subscription.unsubscribe();
  };
}
