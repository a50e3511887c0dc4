import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp } from '@/core/config';

const COUNTDOWN_LINE = sp(16);

export const confirmationCodeStyles = StyleSheet.create({
  link: { alignSelf: 'center', marginTop: height(14) },
  linkText: { ...Font.font, fontFamily: fontFamily.Roboto500, color: Colors.BLUE },
  disabledLinkText: { color: Colors.SECONDARY_TEXT_COLOR },
  countdownPlace: { minHeight: COUNTDOWN_LINE, marginTop: height(4), pointerEvents: 'none' },
  countdown: { ...Font.fieldFont, lineHeight: COUNTDOWN_LINE, textAlign: 'center', fontVariant: ['tabular-nums'] },
});
