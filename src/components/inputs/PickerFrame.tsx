import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { FieldError } from './FieldError';
import { pickerFieldStyles as styles } from './pickerFieldStyles';

export type PickerFrameProps = {
  title?: string;
  /** Leaves out the title row, `titleButton` included. */
  noTitle?: boolean;
  titleButton?: ReactNode;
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
  titleButton,
  fieldBoxButton,
  error,
  style,
  isDarkMode,
  children,
}: PickerFrameProps & { children: ReactNode }) {
  const isDark = useDarkLook(isDarkMode);

  return (
    <View style={style}>
      {!noTitle && (title || titleButton) ? (
        <View style={styles.titleRow}>
          <Text style={[styles.title, isDark && darkModeStyles.secondaryTextColor]}>{title}</Text>
          {titleButton}
        </View>
      ) : null}
      <View style={styles.boxRow}>
        {children}
        {fieldBoxButton}
      </View>
      <FieldError error={error} />
    </View>
  );
}
