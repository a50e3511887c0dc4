import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { darkMode, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { IconButton } from '../buttons/IconButton';
import { TextInput, type TextInputRef } from '../inputs/TextInput';
import { useFocusFlag } from '../inputs/useFocusFlag';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { fieldLook } from '../theme/fieldLook';
import { TextInput as inputPreset } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  /** For the button and for the keyboard's send key, which leaves the keyboard open. */
  onSend: () => void;
  isSendDisabled?: boolean;
  /** A control before the input. */
  left?: ReactNode;
  inputRef?: Ref<TextInputRef>;
};

const HEIGHT = Math.max(40, width(44));

/** The input of a chat and its send button, for the foot of `AboveKeyboard`. */
export function ChatInputBar({ value, onChangeText, onSend, isSendDisabled, left, inputRef }: Props) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const { isFocused, focusHandlers } = useFocusFlag();

  return (
    <View style={styles.bar}>
      {left}
      <TextInput
        ref={inputRef}
        accessibilityLabel={t('added.message')}
        value={value}
        onChangeText={onChangeText}
        autoComplete="off"
        enterKeyHint="send"
        submitBehavior="submit"
        // A browser knows only this older name for it.
        blurOnSubmit={false}
        onSubmitEditing={isSendDisabled ? undefined : () => onSend()}
        {...focusHandlers}
        style={[styles.input, fieldLook(isDark, isFocused)]}
      />
      <IconButton
        iconName="up_push_short"
        label={t('added.send')}
        size={22}
        color={isDark ? darkMode.MAIN_COLOR : Colors.WHITE}
        disabled={isSendDisabled}
        onPress={() => onSend()}
        style={[styles.send, isDark && darkModeStyles.blueBackgroundColor, isSendDisabled && styles.disabled]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: width(12) },
  input: { ...inputPreset.container, flex: 1, height: HEIGHT, borderRadius: HEIGHT / 2 },
  send: { width: HEIGHT, height: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: Colors.BLUE },
  disabled: { opacity: 0.35 },
});
