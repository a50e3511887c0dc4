import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { copyWithNotice } from '@/components/copyWithNotice';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { OneLine } from '@/components/typography/OneLine';
import { BodyText, Caption } from '@/components/typography/texts';
import { height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

export type CopyRowProps = { label: string; value: string; copiedText: string };

/** A value on one line under its name, with a button that copies it. */
export function CopyRow({ label, value, copiedText }: CopyRowProps) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View style={styles.row}>
      <View style={styles.lines}>
        <Caption>{label}</Caption>
        <OneLine ellipsizeMode="middle" text={value} style={[Font.font, isDark && darkModeStyles.textWhiteColor]} />
      </View>
      <IconButton
        iconName="copy"
        size={22}
        label={`${t('added.copy')}: ${label}`}
        onPress={() => void copyWithNotice(value, copiedText)}
      />
    </View>
  );
}

export function MemoRow({ memo }: { memo: string }) {
  const t = useTranslate();
  return <CopyRow label="MEMO" value={memo} copiedText={t('addressInfo.memoCopied')} />;
}

export function MemoWarning() {
  const t = useTranslate();
  return <BodyText style={styles.warning}>{t('addressInfo.youMustProvideAddressAndMemo')}</BodyText>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: width(16) },
  lines: { flex: 1, gap: height(4) },
  warning: { fontSize: sp(13), lineHeight: sp(18), color: Colors.ERROR },
});
