import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, sp, width } from '@/core/config';

export const formStyles = StyleSheet.create({
  box: { gap: width(8), padding: width(12), borderWidth: 1 },
  menu: { flexDirection: 'row', borderRadius: width(6), backgroundColor: Colors.BACKGROUND },
  menuItem: {
    flex: 1,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: width(6),
    borderColor: Colors.TRANSPARENT,
  },
  activeMenuItem: { borderColor: Colors.BLUE, backgroundColor: Colors.WHITE },
  menuText: { fontFamily: fontFamily.Roboto500, fontSize: sp(13) },
  activeMenuText: { color: Colors.BLUE },
  pairOfFields: { flexDirection: 'row', flexWrap: 'wrap', gap: width(8) },
  half: { flex: 1 },
  figure: { fontVariant: ['tabular-nums'] },
  // As high as the button, so that the book stays in place while the spinner stands in for it.
  submit: { minHeight: 44, justifyContent: 'center' },
  shortfall: { marginTop: width(8) },
  button: { minHeight: 44, paddingVertical: 0 },
});
