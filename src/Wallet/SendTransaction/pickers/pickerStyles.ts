import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { darkMode, fontFamily, height, sp, width } from '@/core/config';

export const pickerStyles = StyleSheet.create({
  body: { gap: height(20), paddingTop: height(16), paddingHorizontal: width(16), paddingBottom: height(20) },
  spinner: { marginVertical: height(48) },
  empty: { marginVertical: height(16), textAlign: 'center' },
  list: { flexGrow: 0, maxHeight: height(300) },
  rows: { gap: height(8) },
  row: {
    gap: height(4),
    padding: width(12),
    borderWidth: 1,
    borderRadius: width(8),
    borderColor: Colors.TRUSTED_ADDRESS_BORDER,
  },
  chosenRow: { borderColor: Colors.BLUE, backgroundColor: Colors.SELECTED_TRUSTED_ADDRESS },
  chosenRowDark: { borderColor: darkMode.INPUT_BORDER_ACTIVE_COLOR, backgroundColor: darkMode.INPUT_FILL_COLOR },
  accent: { fontFamily: fontFamily.Roboto700, fontSize: sp(14), color: Colors.ZOR_TEXT_COLOR },
  balance: { fontVariant: ['tabular-nums'] },
  smallDigits: { fontSize: sp(10) },
});
