import { Text, type TextProps } from 'react-native';

import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { useIsDarkMode } from '@/store/hooks';

/** Plain text in the colour of the theme. */
export function SampleText({ style, ...textProps }: TextProps) {
  const isDarkMode = useIsDarkMode();
  return <Text {...textProps} style={[Font.font, isDarkMode && darkModeStyles.textWhiteColor, style]} />;
}
