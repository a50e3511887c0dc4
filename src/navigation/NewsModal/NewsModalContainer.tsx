/*
 * Connects the news window to the store: visibility and both texts are read from state.app,
 * closing dispatches a false flag, and a pressed link goes to openLink.
 */
import { openLink } from '@/components/chat/openLink';
import { changePushNotificationNewsModal } from '@/store/app/appActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { FromPushNotificationNewsModal } from './FromPushNotificationNewsModal';

export function NewsModalContainer() {
  const dispatch = useAppDispatch();

  // The selectors are hooks, so this return must be reached on each render.
  return (
    <FromPushNotificationNewsModal
      visible={useAppSelector((state) => state.app.visiblePushNotificationNewsModal)}
      notificationText={useAppSelector((state) => state.app.notificationText)}
      newsText={useAppSelector((state) => state.app.newsText)}
      closeModal={() => dispatch(changePushNotificationNewsModal(false))}
      onOpenLink={openLink}
    />
  );
}
