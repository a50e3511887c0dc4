import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { height, lightMode, sp, width } from '@/core/config';

export const editPersonalDataStyles = StyleSheet.create({
  page: { gap: width(16), padding: width(16) },
  // At the foot of a tall screen.
  saveButton: { marginTop: 'auto' },
  group: { gap: 8 },
  languageInput: { flexGrow: 1, width: width(110), alignSelf: 'stretch', paddingHorizontal: width(7) },
  addButton: { marginLeft: width(12) },

  orderRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(12),
    minHeight: 44,
    paddingHorizontal: width(12),
    borderWidth: 1,
    borderRadius: width(4),
    borderColor: Colors.BACKGROUND,
    backgroundColor: Colors.BACKGROUND,
  },
  draggedRow: { borderColor: lightMode.SPINNER_COLOR },
  grip: { fontSize: sp(18) },
  orderLabel: { flex: 1, minWidth: 0 },

  sheet: { width: '100%', maxHeight: '60%' },
  chooseButton: { marginTop: height(10) },
});
