import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';

const text = { fontFamily: fontFamily.Roboto, color: Colors.WHITE, textAlign: 'center' } as const;

export const signInOrSignUpStyles = StyleSheet.create({
  logo: { width: width(235), height: height(71), marginTop: height(100) },
  tagline: { ...text, marginHorizontal: width(35), marginVertical: height(30), fontSize: sp(18), lineHeight: sp(22) },
  caption: { ...text, marginTop: 'auto', fontSize: sp(14) },
  coins: { flexDirection: 'row', justifyContent: 'center', marginTop: height(27), marginBottom: height(24) },
  disc: {
    width: sp(48),
    height: sp(48),
    marginHorizontal: width(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sp(24),
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
