import { StyleSheet } from 'react-native';

import { height } from '@/core/config';

import { Colors } from './Colors';
import { orderDialogFrame } from './orderDialogFrame';
import { Button, Font, lightShadow } from './theme';

/** The filter dialog of the exchange's active orders. */
export const orderModalStyles = StyleSheet.create({
  ...orderDialogFrame,
  mb20: { marginBottom: height(20) },
  modalFooterButton: {
    ...Button.container,
    ...Button.buttonBorderRadius,
    ...lightShadow,
    flex: 1,
    backgroundColor: Colors.WHITE,
    borderColor: Colors.INPUT_FOCUS_BORDER_COLOR,
  },
  addText: Font.buttonFont,
});
