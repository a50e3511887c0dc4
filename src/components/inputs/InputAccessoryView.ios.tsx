import { InputAccessoryView as KeyboardBar, Keyboard, StyleSheet, Text, useColorScheme, View } from 'react-native';

import { height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Touchable } from '../buttons/Touchable';

const looks = {
  light: { bar: { backgroundColor: '#f7f7f7', borderTopColor: '#cccccd' }, done: { color: '#397cdf' } },
  dark: { bar: { backgroundColor: '#555555', borderTopColor: '#bfbfbf' }, done: { color: '#3179f6' } },
};

/** The "Done" bar above the keyboard. Like the keyboard, it follows the system's appearance rather than the application's theme. */
export function InputAccessoryView({ nativeID }: { nativeID?: string }) {
  const t = useTranslate();
  const look = useColorScheme() === 'dark' ? looks.dark : looks.light;

  return (
    <KeyboardBar nativeID={nativeID}>
      <View style={[styles.bar, look.bar]}>
        <Touchable adjoins onPress={() => Keyboard.dismiss()} style={styles.button}>
          <Text style={[styles.done, look.done]}>{t('app.done')}</Text>
        </Touchable>
      </View>
    </KeyboardBar>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', borderTopWidth: 1 },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingLeft: width(50),
    paddingRight: width(16),
    paddingVertical: height(12),
  },
  done: { fontSize: sp(16), fontWeight: 'bold' },
});
