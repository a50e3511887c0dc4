import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { FieldError } from './FieldError';
import { pickerFieldStyles as styles } from './pickerFieldStyles';

export type PickerFrameProps = {
  title?: string;
  noTitle?: boolean;
  /** Stands to the right of the box. */
  fieldBoxButton?: ReactNode;
  error?: string | null;
  style?: StyleProp<ViewStyle>;
  isDarkMode?: boolean;
};

/** What stands around the box of a picker: the title row above it, a button beside it and the error below. */
export function PickerFrame({
  title,
  noTitle,
  fieldBoxButton,
  error,
  style,
  isDarkMode,
  children,
}: PickerFrameProps & { children: ReactNode }) {
  const isDark = useDarkLook(isDarkMode);

  return (
    <View style={style}>
      {!noTitle && title ? (
        <Text style={[styles.title, isDark && darkModeStyles.secondaryTextColor]}>{title}</Text>
      ) : null}
      <View style={styles.boxRow}>
        {children}
        {fieldBoxButton}
      </View>
      <FieldError error={error} />
    </View>
  );
}
