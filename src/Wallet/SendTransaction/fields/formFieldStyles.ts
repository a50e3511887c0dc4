/*
 * Holds the shared styles of the withdrawal form's fields, so that boxes, titles, hints and button
 * rows line up from one field to the next. Sizes passed through `width` and `height` come from the
 * config helpers; plain numbers are used as they are.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { TextInput } from '@/components/theme/theme';
import { fontFamily, height, width } from '@/core/config';

/**
 * Never below 44: a `height(48)` of 40 would give 44, one of 52 stays 52.
 */
const FIELD_HEIGHT = Math.max(44, height(48));

/**
 * Keys after a spread override the theme's. `amountBox` and `fiatBox` share the free width 5 to 4,
 * so 180 would split into 100 and 80.
 */
export const formFieldStyles = StyleSheet.create({
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', gap: width(12), marginBottom: height(5) },
  title: { flexShrink: 1 },
  box: { ...TextInput.container, flexDirection: 'row', alignItems: 'center', height: FIELD_HEIGHT },
  invalidBox: { borderColor: Colors.ERROR },
  input: { flex: 1, alignSelf: 'stretch' },
  fixedText: { ...TextInput.input, flex: 1, minWidth: 0 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', borderLeftWidth: 1, borderColor: Colors.INPUT_BORDER_COLOR },
  button: { width: 44 },
  amountRow: { flexDirection: 'row', alignItems: 'center', gap: width(10) },
  amountBox: { flex: 5 },
  fiatBox: { flex: 4 },
  fiatText: { paddingHorizontal: width(10) },
  underRow: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: width(12) },
  underText: { flex: 1 },
  comment: { height: height(64), minHeight: height(64), paddingHorizontal: width(15), fontFamily: fontFamily.Roboto },
  hint: { marginTop: height(5) },
  actionRow: { flexDirection: 'row', alignItems: 'center', gap: width(8), minHeight: 20, marginTop: height(10) },
  available: { flex: 1, textAlign: 'right' },
});
