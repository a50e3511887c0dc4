import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextInput } from '@/components/inputs/TextInput';
import { useFocusFlag } from '@/components/inputs/useFocusFlag';
import { fieldLook } from '@/components/theme/fieldLook';
import { TextInput as preset } from '@/components/theme/theme';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { Caption } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';

import { useFontScale } from './useFontScale';

type Props = {
  name: 'price' | 'amount' | 'sum' | 'depo';
  /** The placeholder, which moves above the value once there is one. */
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  onFocusChange: (isFocused: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** A figure of an order. */
export function OrderField({ name, label, value, onChangeText, onFocusChange, style }: Props) {
  const isDark = useDarkLook();
  const { isFocused, focusHandlers } = useFocusFlag(() => onFocusChange(false));
  const isFilled = value !== '';
  const fontScale = useFontScale();

  const focus = () => {
    focusHandlers.onFocus();
    onFocusChange(true);
  };

  return (
    <View style={[styles.box, { height: HEIGHT * fontScale }, fieldLook(isDark, isFocused), style]}>
      {isFilled && (
        <Caption aria-hidden numberOfLines={1} style={[styles.label, { top: LABEL_TOP * fontScale }]}>
          {label}
        </Caption>
      )}
      <TextInput
        testID={`order-${name}`}
        placeholder={label}
        value={value}
        keyboardType="numeric"
        autoComplete="off"
        inputAccessoryViewID={name}
        onChangeText={onChangeText}
        onFocus={focus}
        onEndEditing={focusHandlers.onEndEditing}
        style={[styles.input, isFilled && [styles.filledInput, { paddingTop: LABEL_ROOM * fontScale }]]}
      />
    </View>
  );
}

const HEIGHT = Math.max(46, width(46));
const LABEL_TOP = 5;
const LABEL_ROOM = 14;

const styles = StyleSheet.create({
  box: { ...preset.container, borderRadius: width(6) },
  label: { position: 'absolute', right: width(12), left: width(12), fontSize: Math.max(9, sp(10)) },
  input: { flex: 1, paddingHorizontal: width(12) },
  filledInput: { fontFamily: fontFamily.Roboto500, fontSize: sp(15), fontVariant: ['tabular-nums'] },
});
