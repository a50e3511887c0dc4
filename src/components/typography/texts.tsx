// The two plain kinds of text, in the theme's colours.
import { Text, type TextProps } from 'react-native';

import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';

/** Their styles, for a row of a long list: it asks for the theme once, and not once for each text. */
export const textStyles = (isDark: boolean) => ({
  body: [Font.font, isDark && darkModeStyles.textWhiteColor],
  caption: [Font.fieldFont, isDark && darkModeStyles.secondaryTextColor],
});

export function BodyText({ style, ...props }: TextProps) {
  const isDark = useDarkLook();
  return <Text {...props} style={[Font.font, isDark && darkModeStyles.textWhiteColor, style]} />;
}

/** The small, pale text that names or explains a value. */
export function Caption({ style, ...props }: TextProps) {
  const isDark = useDarkLook();
  return <Text {...props} style={[Font.fieldFont, isDark && darkModeStyles.secondaryTextColor, style]} />;
}
