import { StyleSheet, View } from 'react-native';

import { useTranslate } from '@/core/localeService';
import type { PlainKey } from '@/i18n/textKeys';

import { HeaderContainer } from './Header/HeaderContainer';

/** A screen that only says its title. The first screen of a tab has no way back. */
export function PlainScreen({ title, isFirst }: { title: PlainKey; isFirst?: boolean }) {
  const t = useTranslate();
  return (
    <View style={styles.screen}>
      <HeaderContainer title={t(title)} isBack={!isFirst} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
