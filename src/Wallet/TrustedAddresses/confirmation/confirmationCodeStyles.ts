import { StyleSheet } from 'react-native';

import { height, sp } from '@/core/config';

const COUNTDOWN_LINE = sp(16);

export const confirmationCodeStyles = StyleSheet.create({
  link: { alignSelf: 'center', marginTop: height(14) },
  countdownPlace: { minHeight: COUNTDOWN_LINE, marginTop: height(4), pointerEvents: 'none' },
  countdown: { lineHeight: COUNTDOWN_LINE, textAlign: 'center', fontVariant: ['tabular-nums'] },
});
