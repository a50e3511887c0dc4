import { StyleSheet } from 'react-native';

import { pickerFieldStyles } from '@/components/inputs/pickerFieldStyles';
import { Colors } from '@/components/theme/Colors';
import { Font, raisedShadow } from '@/components/theme/theme';
import { height, width } from '@/core/config';

const BOX_HEIGHT = pickerFieldStyles.box.height;

export const formStyles = StyleSheet.create({
  card: {
    // Under the switch by a point, so that no seam shows where the two meet between pixels.
    marginTop: -1,
    gap: height(16),
    paddingHorizontal: width(16),
    paddingTop: height(20),
    paddingBottom: height(24),
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.WHITE,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Colors.WHITE,
  },
  button: { ...raisedShadow, minHeight: BOX_HEIGHT, marginTop: height(20) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: width(10), marginBottom: height(5) },
  title: { ...Font.fieldFont, flex: 1 },
  box: { height: BOX_HEIGHT },
  invalidBox: { borderColor: Colors.ERROR },
  eyeSlot: { borderLeftWidth: 0, paddingHorizontal: 0 },
  eye: { width: BOX_HEIGHT, height: '100%' },
});
