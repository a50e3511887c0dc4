/*
 * Styles of the lock notice, sized through the helpers of the shared configuration. Both body and
 * notice grow, so on a tall screen the notice is centred in the free height and the button sits at
 * the foot.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';

/**
 * The time uses digits of equal width, so the centred text does not shift with each second.
 */
export const appBlockedStyles = StyleSheet.create({
  body: { flexGrow: 1, paddingHorizontal: width(30), paddingBottom: height(40) },
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: height(24) },
  phone: { width: width(350), height: height(330) },
  message: {
    marginTop: height(32),
    textAlign: 'center',
    fontFamily: fontFamily.Roboto500,
    fontSize: sp(18),
    lineHeight: sp(26),
    color: Colors.WHITE,
  },
  time: {
    marginTop: height(16),
    textAlign: 'center',
    fontFamily: fontFamily.Roboto700,
    fontSize: sp(36),
    fontVariant: ['tabular-nums'],
    color: Colors.WHITE,
  },
  button: { borderWidth: 1, borderColor: Colors.BLUE, backgroundColor: Colors.WHITE },
  buttonText: { color: Colors.BLUE },
});
