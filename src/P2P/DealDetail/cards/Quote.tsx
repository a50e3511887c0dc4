import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText } from '@/components/typography/texts';
import { sp, width } from '@/core/config';

/** A trader's own words, in a tinted box. */
export function Quote({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  const isDark = useDarkLook();

  return (
    <View style={[styles.box, isDark && darkModeStyles.inputFillColor, style]}>
      <BodyText selectable style={styles.text}>
        {text}
      </BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: width(12), borderRadius: width(4), backgroundColor: Colors.BACKGROUND },
  text: { lineHeight: sp(19) },
});
