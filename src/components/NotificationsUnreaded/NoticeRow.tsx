import { Text, View } from 'react-native';

import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';
import type { NotificationRecord } from '@/store/notificationsUnreaded/records';

import { Touchable } from '../buttons/Touchable';
import { darkModeStyles } from '../theme/darkModeStyles';
import { type NoticeLink, noticeLink } from './noticeLink';
import { notificationsUnreadedStyles as styles } from './notificationsUnreadedStyles';

type Props = { notice: NotificationRecord; onOpenLink: (link: NoticeLink) => void };

export function NoticeRow({ notice, onOpenLink }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const link = noticeLink(notice);

  return (
    <View style={[styles.notice, isDark && darkModeStyles.secondaryColor]}>
      <Text style={[styles.noticeText, isDark && darkModeStyles.textWhiteColor]}>{notice.body}</Text>
      <View style={styles.noticeFoot}>
        {link && (
          <Touchable onPress={() => onOpenLink(link)} style={[styles.link, isDark && darkModeStyles.noneColor]}>
            <Text style={[styles.linkText, isDark && darkModeStyles.buttonTextColor]}>
              {t('unreadedNotifications.moreDetails') + ('offerId' in link.params ? '' : '...')}
            </Text>
          </Touchable>
        )}
        <Text style={[styles.date, isDark && darkModeStyles.secondaryTextColor]}>{notice.date}</Text>
      </View>
    </View>
  );
}
