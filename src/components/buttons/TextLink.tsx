import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { useOwnTaps } from './useOwnTaps';

type Props = { onPress: () => void; style?: StyleProp<TextStyle>; children: ReactNode };

/** A link inside running text, which breaks with the lines around it. */
export function TextLink({ onPress, style, children }: Props) {
  const isDark = useDarkLook();
  const press = useOwnTaps({ onPress });
  const keyboard = Platform.OS === 'web' && {
    onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress(),
  };

  return (
    <Text role="link" onPress={press} {...keyboard} style={[styles.link, isDark && darkModeStyles.blueColor, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { color: Colors.BLUE },
});
