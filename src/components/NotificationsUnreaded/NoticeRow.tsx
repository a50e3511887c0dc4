import { Text, View } from 'react-native';

import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';
import type { NotificationRecord } from '@/store/notificationsUnreaded/records';

import { Touchable } from '../buttons/Touchable';
import { darkModeStyles } from '../theme/darkModeStyles';
import { type NoticeLink, noticeLink } from './noticeLink';
import { notificationsUnreadedStyles as styles } from './notificationsUnreadedStyles';

type Props = {
  notice: NotificationRecord;
  /** Draws it as a card on a screen's ground, not as a row of the white sheet. */
  isInArchive?: boolean;
  onOpenLink: (link: NoticeLink) => void;
};

export function NoticeRow({ notice, isInArchive, onOpenLink }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const link = noticeLink(notice);

  return (
    <View style={[styles.notice, isInArchive && styles.archived, isDark && darkModeStyles.secondaryColor]}>
      <Text style={[styles.noticeText, isDark && darkModeStyles.textWhiteColor]}>{notice.body}</Text>
      <View style={styles.noticeFoot}>
        {link && (
          <Touchable
            onPress={() => onOpenLink(link)}
            style={[styles.link, isInArchive && styles.archivedLink, isDark && darkModeStyles.noneColor]}
          >
            <Text style={[styles.linkText, isDark && darkModeStyles.buttonTextColor]}>
              {t('unreadedNotifications.moreDetails') + (isInArchive || 'offerId' in link.params ? '' : '...')}
            </Text>
          </Touchable>
        )}
        <Text style={[styles.date, isDark && darkModeStyles.secondaryTextColor]}>{notice.date}</Text>
      </View>
    </View>
  );
}
