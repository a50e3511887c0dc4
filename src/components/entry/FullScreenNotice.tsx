import { StyleSheet, Text, View } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Button } from '../buttons/Button';
import { Colors } from '../theme/Colors';
import { useInsets } from '../windows/useInsets';
import { Backdrop, type BackdropPicture } from './Backdrop';

type Props = { picture: BackdropPicture; title: string; onRetry: () => unknown };

/** Says why the application can't go on, under the backdrop's illustration, and offers to try again. */
export function FullScreenNotice({ picture, title, onRetry }: Props) {
  const t = useTranslate();
  const { bottom } = useInsets();

  return (
    <Backdrop picture={picture}>
      <View style={[styles.content, { marginBottom: bottom }]}>
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.hint}>{t('noInternet.tryAgainLater')}</Text>
        </View>
        <Button title={t('noInternet.toRetry')} onPress={onRetry} />
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  // The bottom leaves room for the notice of a retry in vain, so that the button can be pressed again at once.
  content: { flex: 1, paddingTop: height(550), paddingHorizontal: width(30), paddingBottom: 64 },
  texts: { flex: 1, gap: height(10) },
  title: { textAlign: 'center', fontFamily: fontFamily.Roboto900, fontSize: sp(22), color: Colors.WHITE },
  hint: { textAlign: 'center', fontFamily: fontFamily.Roboto, fontSize: sp(16), color: Colors.WHITE },
});
