import { useAppSelector } from '@/store/hooks';
import { selectUnreadDealsCount, selectIsAuthorized, selectUnreadNotifications } from '@/store/selectors';

import { Header, type HeaderProps } from './Header';

export function HeaderContainer(props: HeaderProps) {
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const notifications = useAppSelector((state) => selectUnreadNotifications(state).length);
  const messages = useAppSelector(selectUnreadDealsCount);

  return (
    <Header
      {...props}
      isAuthorized={isAuthorized}
      unreadedNotificationsLength={notifications}
      countUnreadedMessagesInOrders={messages}
    />
  );
}
