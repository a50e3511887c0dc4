import { useState } from 'react';

import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { logEvent } from '@/core/reports/analytics';

import { lazyScreen } from '../stack/lazyScreen';
import { HeaderButton } from './HeaderButton';

const NotificationsUnreadedContainer = lazyScreen(
  async () => (await import('../NotificationsUnreaded/NotificationsUnreadedContainer')).NotificationsUnreadedContainer,
);

/** The way to the deals with unread messages, and the bell with its sheet. */
export function UnreadButtons({ messages, notifications }: { messages: number; notifications: number }) {
  const t = useTranslate();
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const openMessages = () => {
    navigate('OrdersWithUnreadedMessages');
    logEvent('new_messages');
  };

  const openSheet = () => {
    setIsSheetOpen(true);
    logEvent('notifications');
  };

  return (
    <>
      <HeaderButton iconName="message" label={t('added.messages')} count={messages} onPress={openMessages} />
      <HeaderButton iconName="bell" label={t('added.notifications')} count={notifications} onPress={openSheet} />
      <NotificationsUnreadedContainer modalVisible={isSheetOpen} setModalVisible={setIsSheetOpen} />
    </>
  );
}
