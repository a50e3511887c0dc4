import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { copyWithNotice } from '@/components/copyWithNotice';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { OneLine } from '@/components/typography/OneLine';
import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { toText } from '@/core/helpers/toText';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';
import type { LoginHistoryEntry } from '@/store/settings/records';

export function LoginHistoryItem({ loginHistoryItem }: { loginHistoryItem: LoginHistoryEntry }) {
  const { browser, user_country: country, date, device_id: deviceId, ip } = loginHistoryItem;
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const device = toText(deviceId) || toText(ip);

  return (
    <Card testID="sign-in">
      <View style={styles.top}>
        <BodyText style={styles.place}>{[browser, country].filter(Boolean).join(',\n')}</BodyText>
        <Caption numberOfLines={2} style={styles.date}>
          {date}
        </Caption>
      </View>
      <View style={[styles.bottom, isDark && darkModeStyles.darkBlueLine]}>
        <OneLine
          text={device}
          ellipsizeMode="middle"
          style={[styles.device, isDark && darkModeStyles.textWhiteColor]}
        />
        <IconButton iconName="copy" label={t('added.copy')} size={20} onPress={() => void copyWithNotice(device)} />
      </View>
    </Card>
  );
}

const LINE = sp(20);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: width(12), minHeight: 2 * LINE },
  place: { flex: 1, minWidth: 0, fontFamily: fontFamily.Roboto500, lineHeight: LINE },
  date: { maxWidth: '40%', textAlign: 'right', lineHeight: LINE },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(12),
    marginTop: width(12),
    paddingTop: width(12),
    borderTopWidth: 1,
    borderTopColor: Colors.BORDER_BOTTOM_COLOR,
  },
  device: { ...Font.font, flex: 1, minWidth: 0 },
});
