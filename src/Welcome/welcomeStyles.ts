import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';

export const welcomeStyles = StyleSheet.create({
  page: { height: '100%' },
  slide: { marginTop: 'auto', paddingHorizontal: width(30) },
  text: {
    fontFamily: fontFamily.Roboto,
    fontSize: sp(18),
    lineHeight: sp(25),
    color: Colors.WHITE,
    textAlign: 'center',
  },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: height(36), marginBottom: height(44) },
  dot: {
    width: sp(9),
    height: sp(9),
    marginHorizontal: width(4),
    borderRadius: sp(5),
    backgroundColor: Colors.WHITE,
    opacity: 0.2,
  },
  activeDot: { opacity: 1 },
});
