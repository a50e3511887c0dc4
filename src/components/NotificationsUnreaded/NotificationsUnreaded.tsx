import { Text, View } from 'react-native';

import { size } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate, navigateByName } from '@/core/navigationService';
import { useAppDispatch, useAppSelector, useIsDarkMode } from '@/store/hooks';
import {
  getUnreadedNotifications,
  toReadNotification,
  toReadNotificationsAll,
} from '@/store/notificationsUnreaded/unreadNotificationsActions';
import { selectUnreadNotifications } from '@/store/selectors';

import { Button } from '../buttons/Button';
import { Touchable } from '../buttons/Touchable';
import { ErrorPanel } from '../lists/ErrorPanel';
import { PanelContentWaiting } from '../lists/PanelContentWaiting';
import { SwipeKey } from '../lists/SwipeList/SwipeKey';
import { SwipeList } from '../lists/SwipeList/SwipeList';
import { Spinner } from '../Spinner';
import { darkModeStyles } from '../theme/darkModeStyles';
import type { NoticeLink } from './noticeLink';
import { NoticeRow } from './NoticeRow';
import { notificationsUnreadedStyles as styles } from './notificationsUnreadedStyles';
import { useFurtherPages } from './useFurtherPages';

export function NotificationsUnreaded({ onClose }: { onClose: () => void }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const dispatch = useAppDispatch();
  const notices = useAppSelector(selectUnreadNotifications);
  const { isLoadingMore, loadMore } = useFurtherPages();
  const { page, hasFailed } = useAppSelector((state) => state.notificationsUnreaded);
  const secondaryText = isDark && darkModeStyles.secondaryTextColor;

  const openLink = ({ route, params }: NoticeLink) => {
    navigateByName(route, params);
    onClose();
  };

  const openArchive = () => {
    onClose();
    navigate('Settings', { screen: 'Notifications' });
  };

  const renderEmpty = () => {
    if (page > 0)
      return <Text style={[styles.empty, secondaryText]}>{t('unreadedNotifications.noUnreadNotifications')}</Text>;
    if (hasFailed) return <ErrorPanel onRetry={() => void dispatch(getUnreadedNotifications())} />;
    return <PanelContentWaiting isLoadingFullScreen />;
  };

  return (
    <>
      {notices.length === 0 ? (
        renderEmpty()
      ) : (
        <>
          <Text style={[styles.hint, secondaryText]}>{t('unreadedNotifications.slideLeftHelper')}</Text>
          <View style={styles.listBox}>
            <SwipeList
              data={notices}
              renderListItem={({ item }) => <NoticeRow notice={item} onOpenLink={openLink} />}
              renderHiddenItem={({ item }) => (
                <SwipeKey action="delete" onPress={() => void dispatch(toReadNotification(item.id))} />
              )}
              openWidth={size.s60}
              onLoadMore={loadMore}
              onEndReachedThreshold={0.5}
              contentContainerStyle={styles.rows}
            />
            {isLoadingMore && <Spinner style={styles.spinner} />}
          </View>
          <Touchable onPress={() => void dispatch(toReadNotificationsAll())} style={styles.markAll}>
            <Text style={[styles.markAllText, isDark && darkModeStyles.buttonTextColor]}>
              {t('unreadedNotifications.markAllAsRead')}
            </Text>
          </Touchable>
        </>
      )}
      <Button title={t('notificatins.notificationArchive')} onPress={openArchive} />
    </>
  );
}
