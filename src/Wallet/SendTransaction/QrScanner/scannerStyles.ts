/*
 * Styles the scanner's window, the viewfinder over the camera and the form shown in its place. The
 * viewfinder shades its surroundings with a widely spread shadow, which the stage cuts off with
 * `overflow: 'hidden'`, so the close button below stays clear. Touches pass through the viewfinder
 * to what lies beneath.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { height, sp, width } from '@/core/config';

export const scannerStyles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.DARK_PURPLE_BLUE },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  viewfinder: {
    width: width(260),
    height: width(260),
    borderRadius: width(20),
    borderWidth: 3,
    borderColor: Colors.WHITE,
    boxShadow: '0 0 0 1000px rgba(0, 0, 0, 0.45)',
    pointerEvents: 'none',
  },
  closeButton: { backgroundColor: Colors.BLUE },
  closeTitle: { ...Font.buttonFont, paddingVertical: 18, color: Colors.WHITE },

  form: {
    alignSelf: 'stretch',
    gap: height(20),
    marginHorizontal: width(16),
    padding: width(24),
    borderRadius: width(8),
    backgroundColor: Colors.WHITE,
  },
  formIcon: { alignSelf: 'center' },
  explanation: { textAlign: 'center', lineHeight: sp(20) },
});
