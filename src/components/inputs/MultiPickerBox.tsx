import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { usePressAfterEditing } from '../buttons/usePressAfterEditing';
import { darkModeStyles } from '../theme/darkModeStyles';
import { disabledLook } from '../theme/disabledLook';
import { useDarkLook } from '../theme/useDarkLook';
import { chipStyles as styles } from './chipStyles';
import { pickerFieldStyles } from './pickerFieldStyles';

export type MultiPickerBoxProps = {
  placeholder?: string;
  /** When false, a field that has a selection no longer opens. */
  editable?: boolean;
  isDarkMode?: boolean;
};

type Props = MultiPickerBoxProps & {
  /** The spoken name of the field. */
  name?: string;
  hasSelection: boolean;
  isOpen: boolean;
  onOpen: () => void;
  /** The chips. */
  children: ReactNode;
};

/** The box of a field for several choices: its placeholder, or else the chips and a button that opens the list. */
export function MultiPickerBox({ name, hasSelection, isOpen, editable = true, children, ...props }: Props) {
  const isDark = useDarkLook(props.isDarkMode);
  const open = usePressAfterEditing(props.onOpen);

  return (
    <View
      style={[
        pickerFieldStyles.box,
        styles.box,
        isDark && darkModeStyles.inputStyles,
        !editable && disabledLook(isDark).ground,
      ]}
    >
      {hasSelection && children}
      {/* One button in two looks, so that the keyboard's focus finds it again after the first choice. */}
      <Touchable
        adjoins={hasSelection}
        label={name}
        aria-expanded={isOpen}
        disabled={hasSelection && !editable}
        onPress={open}
        style={hasSelection ? [styles.endButton, isDark && darkModeStyles.inputBorderColor] : styles.wholeButton}
      >
        {hasSelection ? (
          <Text style={[styles.dots, isDark && darkModeStyles.iconMainColor]}>...</Text>
        ) : (
          <Text
            numberOfLines={1}
            style={[pickerFieldStyles.text, pickerFieldStyles.placeholder, isDark && darkModeStyles.textWhiteColor]}
          >
            {props.placeholder}
          </Text>
        )}
      </Touchable>
    </View>
  );
}
