/*
 * Builds one style sheet for the list, its cards and their dialogs out of shared presets. Fonts,
 * shadow and window styles are spread first in an entry and then overridden, so the order within
 * an entry decides: `valueText` takes the small field font but replaces its colour. The dialog
 * frame is spread among the entries in the same way, and a later entry with one of its names would
 * replace the frame's. Some entries hold only a difference and must come after their base in a
 * style array, as `lastCardItem` after `cardItem`, where it lowers the bottom padding from
 * `height(10)` to `height(4)`.
 */
import { StyleSheet } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { windowStyles } from '../windows/windowStyles';
import { Colors } from './Colors';
import { orderDialogFrame } from './orderDialogFrame';
import { Font, lightShadow, TextInput } from './theme';

/**
 * Stands outside the sheet because it is both spread into other entries and used whole as `row`.
 * Without `as const` its values would widen to `string`, and the style types would refuse them.
 */
const spreadRow = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;

/** The list of the exchange's active orders, the card of one, and the dialogs that edit and cancel it. */
export const orderListStyles = StyleSheet.create({
  filterButton: {
    ...spreadRow,
    ...lightShadow,
    minHeight: 44,
    paddingHorizontal: width(16),
    backgroundColor: Colors.WHITE,
  },
  filterText: { ...Font.fieldFont, flexShrink: 1, textTransform: 'capitalize' },
  filterIcon: { fontSize: sp(18), color: Colors.ICON_COLOR },
  orange: { color: '#FF6B1C' },
  list: { flex: 1 },
  spinnerContainer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  empty: { ...Font.font, padding: width(30), textAlign: 'center', color: Colors.SECONDARY_TEXT_COLOR },

  card: {
    ...lightShadow,
    marginTop: height(10),
    marginHorizontal: width(10),
    borderRadius: width(8),
    backgroundColor: Colors.WHITE,
  },
  cardItem: { ...spreadRow, paddingHorizontal: width(14), paddingBottom: height(10) },
  firstCardItem: { paddingTop: height(14) },
  lastCardItem: { paddingBottom: height(4) },
  cryptoPairText: { ...Font.font, fontFamily: fontFamily.Roboto900 },
  eyeIcon: { fontSize: sp(14), color: Colors.ICON_COLOR },
  datetimeText: Font.fieldFont,
  labelText: { ...Font.fieldFont, flexShrink: 1 },
  valueText: { ...Font.fieldFont, flexShrink: 1, color: Colors.TEXT_COLOR },
  ml6: { marginLeft: width(6) },
  mr6: { marginRight: width(6) },
  mr3: { marginRight: width(3) },
  cancelButton: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  cancelText: { ...Font.font, fontFamily: fontFamily.Roboto500, textTransform: 'capitalize', color: Colors.ERROR },

  ...orderDialogFrame,
  field: { marginBottom: height(16) },
  fieldInputBox: TextInput.container,
  row: spreadRow,
  label: { ...Font.fieldFont, marginRight: width(8) },
  value: { ...Font.font, flexShrink: 1, textAlign: 'right' },
  mt8: { marginTop: height(8) },
  checkboxRow: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  checkbox: { marginLeft: 'auto' },
  checkboxText: { ...Font.font, flexShrink: 1 },
  fieldHelpText: Font.fieldFont,
  warningIcon: { marginHorizontal: width(6), fontSize: sp(14), color: Colors.ICON_COLOR },
  borderTransparent: { borderColor: Colors.TRANSPARENT },

  cancelModalBox: windowStyles.panel,
  cancelModalBody: windowStyles.body,
  modalBodyText: windowStyles.text,
  modalBodySum: { ...windowStyles.title, marginTop: height(8) },
  buttonBox: { flexDirection: 'row', marginTop: height(32) },
});
