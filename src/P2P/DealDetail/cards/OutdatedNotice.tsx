import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/theme/Colors';
import { WarningBox } from '@/components/warnings/WarningBox';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

/** Keeps a buyer from paying on the strength of a status that may no longer hold. */
export function OutdatedNotice({ onRetry }: { onRetry: () => void }) {
  const t = useTranslate();

  return (
    <View role="alert" style={styles.notice}>
      <WarningBox warningText={t('added.dealNotRefreshed')} warningColor={Colors.ERROR} iconName="attention" />
      <Button title={t('noInternet.toRetry')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: width(8) },
});
