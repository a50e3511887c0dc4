import type { Ref } from 'react';
import { Platform, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/core/localeService';

import { Touchable } from '../buttons/Touchable';
import { copyWithNotice } from '../copyWithNotice';
import { AppIcon, type IconName } from '../icons/AppIcon';
import { darkModeStyles } from '../theme/darkModeStyles';
import { disabledLook } from '../theme/disabledLook';
import { fieldLook } from '../theme/fieldLook';
import { useDarkLook } from '../theme/useDarkLook';
import { FieldError } from './FieldError';
import { fieldStyles as common } from './fieldStyles';
import { inputFieldStyles as styles } from './inputFieldStyles';
import { TextInput, type TextInputProps, type TextInputRef } from './TextInput';
import { useFocusFlag } from './useFocusFlag';

type Props = Omit<
  TextInputProps,
  'ref' | 'style' | 'onChange' | 'onChangeText' | 'onFocus' | 'onBlur' | 'onEndEditing'
> & {
  title?: string;
  error?: string | null;
  /** Draws the border red, also while the field has the focus. */
  isInvalid?: boolean;
  isSearch?: boolean;
  isCopy?: boolean;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  /** Called when editing ends. */
  onBlur?: TextInputProps['onEndEditing'];
  inputRef?: Ref<TextInputRef>;
  fieldStyles?: StyleProp<ViewStyle>;
};

// On phones an input of several lines grows with its text by itself.
const growWithText: object | undefined = Platform.select({ web: { fieldSizing: 'content' } });

/** A titled text field with an optional search mark, copy button, character counter and error line. */
export function InputField({
  title,
  error,
  isInvalid,
  isSearch,
  isCopy,
  onChange,
  onFocus,
  onBlur,
  inputRef,
  fieldStyles,
  value,
  ...props
}: Props) {
  const t = useTranslate();
  const isDark = useDarkLook(props.isDarkMode);
  const { isFocused, focusHandlers } = useFocusFlag(onBlur, props.disabled);
  const text = value ?? '';

  const focus = () => {
    onFocus?.();
    focusHandlers.onFocus();
  };

  return (
    <View style={fieldStyles}>
      {title ? <Text style={[common.title, isDark && darkModeStyles.secondaryTextColor]}>{title}</Text> : null}
      <View
        style={[
          styles.box,
          fieldLook(isDark, isFocused),
          props.disabled && disabledLook(isDark).ground,
          isInvalid && styles.invalidBox,
        ]}
      >
        <TextInput
          aria-label={title || props.placeholder}
          autoCapitalize="none"
          {...props}
          ref={inputRef}
          value={text}
          onChangeText={onChange}
          onFocus={focus}
          onEndEditing={focusHandlers.onEndEditing}
          style={[styles.input, props.multiline && [styles.multilineInput, growWithText]]}
        />
        {isSearch && (
          <View style={styles.side}>
            <DividedIcon name="search" isDark={isDark} />
          </View>
        )}
        {isCopy && (
          <Touchable
            label={t('added.copy')}
            disabled={!text}
            onPress={() => void copyWithNotice(text)}
            style={styles.side}
          >
            <DividedIcon name="copy" isDark={isDark} />
          </Touchable>
        )}
      </View>
      {props.maxLength !== undefined && (
        <Text style={[styles.counter, isDark && darkModeStyles.secondaryTextColor]}>
          {t('app.countCharactersLeft', { count: Math.max(0, props.maxLength - text.length) })}
        </Text>
      )}
      <FieldError error={error} style={styles.error} />
    </View>
  );
}

function DividedIcon({ name, isDark }: { name: IconName; isDark: boolean }) {
  return (
    <View style={[styles.divider, isDark && darkModeStyles.searchLeftLine]}>
      <AppIcon name={name} style={[styles.icon, isDark && darkModeStyles.iconMainColor]} />
    </View>
  );
}

export const InputFieldContainer = InputField;
