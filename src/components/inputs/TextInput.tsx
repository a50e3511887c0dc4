import { useId, useRef, type Ref } from 'react';
import {
  Platform,
  TextInput as PlatformTextInput,
  StyleSheet,
  type BlurEvent,
  type TextInputEndEditingEvent,
  type TextInputProps as PlatformProps,
} from 'react-native';

import { darkMode, lightMode } from '@/core/config';

import { endTapping } from '../buttons/useOwnTaps';
import { darkModeStyles } from '../theme/darkModeStyles';
import { disabledLook } from '../theme/disabledLook';
import { TextInput as preset } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { useEchoedText } from '../windows/useEchoedText';
import { InputAccessoryView } from './InputAccessoryView';
import { isDoubtfulPaste, readTypedAmount } from './readTypedAmount';

export type TextInputRef = PlatformTextInput;

export type TextInputProps = PlatformProps & {
  ref?: Ref<TextInputRef>;
  disabled?: boolean;
  /** Only digits with at most one point reach `onChangeText`, a comma as a point; any other change is dropped. */
  isAmount?: boolean;
  isDarkMode?: boolean;
};

const isBrowser = Platform.OS === 'web';

/** The themed text input, without a box of its own. */
export function TextInput({
  disabled,
  editable,
  isAmount,
  isDarkMode,
  style,
  value,
  onChangeText,
  onBlur,
  inputAccessoryViewID,
  ...props
}: TextInputProps) {
  const isDark = useDarkLook(isDarkMode);
  const [shownText, echo] = useEchoedText(value);
  // iOS gives a bar to the first input that names it, even to one on a covered screen.
  const ownId = useId();
  const barId = inputAccessoryViewID ? `${inputAccessoryViewID}-${ownId}` : undefined;
  const isEditable = !disabled && editable !== false;
  // A browser's "numeric" keyboard has no point.
  const isFigure = isAmount || props.keyboardType === 'numeric';
  const wantsPoint = isAmount || (isBrowser && isFigure);
  // A busy phone reports further keys before the text that it shows has been replaced.
  const lastTypedRef = useRef('');

  const changeText = (typed: string) => {
    endTapping();
    const before = [shownText ?? '', lastTypedRef.current];
    lastTypedRef.current = typed;
    if (isFigure && isDoubtfulPaste(typed.trim(), before)) return;
    const text = isAmount ? readTypedAmount(typed.trim()) : typed;
    if (text === undefined) return;
    if (value !== undefined) echo(text);
    onChangeText?.(text);
  };

  const blur = (event: BlurEvent) => {
    onBlur?.(event);
    // A browser knows no end of editing, but its blur event carries the text in the same place.
    if (isBrowser) props.onEndEditing?.(event as unknown as TextInputEndEditingEvent);
  };

  return (
    <>
      <PlatformTextInput
        aria-label={props.accessibilityLabel ?? props.placeholder}
        aria-disabled={!isEditable}
        inputMode={wantsPoint ? 'decimal' : undefined}
        autoComplete={isAmount ? 'off' : undefined}
        {...props}
        inputAccessoryViewID={barId}
        value={shownText}
        editable={isEditable}
        onChangeText={changeText}
        onBlur={blur}
        placeholderTextColor={(isDark ? darkMode : lightMode).PLACEHOLDER_TEXT_COLOR}
        style={[
          styles.input,
          !props.multiline && isBrowser && oneLine,
          isDark && darkModeStyles.textWhiteColor,
          !isEditable && disabledLook(isDark).text,
          style,
        ]}
      />
      {barId ? <InputAccessoryView nativeID={barId} /> : null}
    </>
  );
}

const oneLine: object = { textOverflow: 'ellipsis' };

const styles = StyleSheet.create({
  // The box around the input shows the focus, in place of a browser's ring.
  input: { ...preset.input, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
