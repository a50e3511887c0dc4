import { StyleSheet } from 'react-native';

import { height, sp, width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { Font, Icon } from '../theme/theme';

export const inputFieldStyles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    minHeight: Math.max(46, height(50)),
    borderWidth: 1,
    borderRadius: width(4),
    borderColor: Colors.INPUT_BORDER_COLOR,
    backgroundColor: Colors.WHITE,
  },
  invalidBox: { borderColor: Colors.ERROR },
  input: { flex: 1 },
  multilineInput: {
    minHeight: width(95),
    maxHeight: width(200),
    paddingVertical: height(12),
    textAlignVertical: 'top',
  },
  side: { width: Math.max(44, width(48)), justifyContent: 'center' },
  divider: {
    height: height(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderColor: Colors.INPUT_BORDER_COLOR,
  },
  icon: { ...Icon.icon, fontSize: sp(20) },
  counter: { ...Font.fieldFont, marginTop: height(5) },
  error: { color: Colors.ERROR },
});
