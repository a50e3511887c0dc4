import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { Colors } from '@/components/theme/Colors';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

/** Black on white in both themes, as scanners expect it. The text must not be empty. */
export function QrCode({ text }: { text: string }) {
  const t = useTranslate();
  return (
    <View accessible role="img" aria-label={t('added.qrCode')} style={styles.frame}>
      <QRCode value={text} size={width(120)} color={Colors.BLACK} backgroundColor={Colors.WHITE} quietZone={0} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', padding: width(2), backgroundColor: Colors.WHITE },
});
