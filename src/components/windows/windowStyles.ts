import { StyleSheet } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { Font } from '../theme/theme';

const CLOSE_WIDTH = Math.max(44, width(45));

/** The frame that sheets and dialogs have in common. */
export const windowStyles = StyleSheet.create({
  bounds: { width: '100%', maxHeight: '90%' },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: Colors.WHITE,
    borderTopLeftRadius: width(8),
    borderTopRightRadius: width(8),
  },
  header: {
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: CLOSE_WIDTH,
    paddingVertical: height(10),
    borderBottomWidth: 2,
    borderBottomColor: Colors.BORDER_BOTTOM_COLOR,
  },
  title: { textAlign: 'center', fontFamily: fontFamily.Roboto900, fontSize: sp(16), color: Colors.TEXT_COLOR },
  close: { position: 'absolute', top: 0, right: 0, bottom: 0, width: CLOSE_WIDTH },
  body: { flexShrink: 1, paddingTop: height(25), paddingHorizontal: width(30), paddingBottom: height(30) },
  footer: {
    gap: height(12),
    paddingHorizontal: width(30),
    paddingVertical: height(16),
    borderTopWidth: 1,
    borderTopColor: Colors.BORDER_BOTTOM_COLOR,
  },
  scrolled: { flexShrink: 0 },
  text: { ...Font.font, textAlign: 'center', lineHeight: sp(16) },
});
