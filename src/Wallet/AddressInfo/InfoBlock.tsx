import { Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { copyWithNotice } from '@/components/copyWithNotice';
import { OneLine } from '@/components/OneLine';
import { Caption } from '@/components/texts';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { addressInfoStyles as styles } from './addressInfoStyles';

type RowProps = { label: string; value: string; copiedText: string };

/** A value to copy, and the MEMO that must go with it, if there is one. */
export function InfoBlock({ memo, ...row }: RowProps & { memo?: string }) {
  const t = useTranslate();

  return (
    <Card style={styles.infoBlock}>
      {memo ? <Text style={styles.memoWarning}>{t('addressInfo.youMustProvideAddressAndMemo')}</Text> : null}
      <CopyRow {...row} />
      {memo ? <CopyRow label="MEMO" value={memo} copiedText={t('addressInfo.memoCopied')} /> : null}
    </Card>
  );
}

function CopyRow({ label, value, copiedText }: RowProps) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View style={styles.copyRow}>
      <View style={styles.copyLines}>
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
