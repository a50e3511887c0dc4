/*
 * Lays out a dot and a text side by side. The dot follows the theme here, while BodyText sees to
 * the text's own colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { sp, width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { BodyText } from './texts';

/**
 * The dot's top margin is half of what the line height leaves over, which centres it on the first
 * line however many lines follow: a line of 20 and a dot of 6 give 7.
 */
const DOT = width(6);

type Props = { fontSize?: number; lineHeight?: number; children: ReactNode };

/** One point of a list in running text, with a dot beside its first line. */
export function BulletPoint({ fontSize = sp(14), lineHeight = sp(20), children }: Props) {
  const isDark = useDarkLook();

  return (
    <View style={styles.point}>
      <View style={[styles.dot, { marginTop: (lineHeight - DOT) / 2 }, isDark && darkModeStyles.darkPoint]} />
      <BodyText style={[styles.text, { fontSize, lineHeight }]}>{children}</BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: width(10) },
  dot: { width: DOT, height: DOT, borderRadius: DOT, backgroundColor: Colors.SECONDARY_TEXT_COLOR },
  text: { flex: 1 },
});
