import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { FieldError } from '@/components/inputs/FieldError';
import { TextInputRightItem, type TextInputRightItemProps } from '@/components/inputs/TextInputRightItem';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useIsDarkMode } from '@/store/hooks';

import { formStyles as styles } from './formStyles';

export type AuthFieldProps = TextInputRightItemProps & {
  title: string;
  /** Stands at the right of the title. */
  titleLink?: ReactNode;
  error?: string | null;
  /** Stands under the error. */
  children?: ReactNode;
};

/** A titled input whose text the keyboard leaves as it is typed. */
export function AuthField({ title, titleLink, error, children, ...inputProps }: AuthFieldProps) {
  const isDark = useIsDarkMode();

  return (
    <View>
      <View style={styles.titleRow}>
        <Text style={[styles.title, isDark && darkModeStyles.secondaryTextColor]}>{title}</Text>
        {titleLink}
      </View>
      <TextInputRightItem
        aria-label={title}
        aria-invalid={!!error}
        autoCapitalize="none"
        autoCorrect={false}
        {...inputProps}
        style={[styles.box, !!error && styles.invalidBox]}
      />
      <FieldError error={error} />
      {children}
    </View>
  );
}
