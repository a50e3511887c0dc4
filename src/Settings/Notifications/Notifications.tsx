import { View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { List } from '@/components/lists/List';
import type { NoticeLink } from '@/components/NotificationsUnreaded/noticeLink';
import { NoticeRow } from '@/components/NotificationsUnreaded/NoticeRow';
import { useTranslate } from '@/core/localeService';
import { navigate, navigateByName, push } from '@/core/navigationService';
import type { NotificationRecord } from '@/store/notificationsUnreaded/records';

import { menuStyles } from '../components/Menu';

type Props = {
  notices: NotificationRecord[];
  isLoading: boolean;
  isLoadingMore: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  onLoadMore?: () => void;
};

const openLink = ({ route, params }: NoticeLink) =>
  route === 'AlienProfile' ? push(route, params) : navigateByName(route, params);

export function Notifications({ notices, ...listProps }: Props) {
  const t = useTranslate();

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer
        isBack
        noNotifications
        title={t('notificatins.notificationArchive')}
        goBack={() => navigate('SettingsHome')}
      />
      <List
        {...listProps}
        testID="notification-archive"
        data={notices}
        onEndReachedThreshold={0.5}
        renderListItem={({ item }) => <NoticeRow isInArchive notice={item} onOpenLink={openLink} />}
        contentContainerStyle={[menuStyles.column, menuStyles.list]}
      />
    </View>
  );
}
