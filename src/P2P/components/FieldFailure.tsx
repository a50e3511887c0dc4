import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { FieldError } from '@/components/inputs/FieldError';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

type Props = { error: string; onRetry: () => unknown };

/** One line under a field whose list could not be loaded. */
export function FieldFailure({ error, onRetry }: Props) {
  const t = useTranslate();
  return (
    <View style={styles.line}>
      <FieldError error={error} style={styles.error} />
      <TextButton title={t('noInternet.toRetry')} onPress={() => void onRetry()} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: width(12) },
  error: { flexShrink: 1, marginTop: 0 },
});
