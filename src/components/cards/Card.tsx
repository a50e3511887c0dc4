import { StyleSheet, View, type ViewProps } from 'react-native';

import { width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { cardRadius } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';

type Props = ViewProps & {
  /** Keeps the children evenly apart. */
  isSpaced?: boolean;
};

/** A padded box that stands out from the screen's ground in both themes. */
export function Card({ isSpaced, style, ...props }: Props) {
  const isDark = useDarkLook();
  return (
    <View {...props} style={[styles.card, isSpaced && styles.spaced, isDark && darkModeStyles.secondaryColor, style]} />
  );
}

const styles = StyleSheet.create({
  card: { padding: width(16), borderRadius: cardRadius, backgroundColor: Colors.WHITE },
  spaced: { gap: width(16) },
});
