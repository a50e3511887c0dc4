import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useIsDarkMode } from '@/store/hooks';

import { formStyles as styles } from './formStyles';

type Props = { buttonTitle: string; disabled: boolean; isLoading: boolean; onSubmit: () => void; children: ReactNode };

/** The fields on a card that continues the switch above it, and the form's button below. */
export function FormCard({ buttonTitle, disabled, isLoading, onSubmit, children }: Props) {
  const isDark = useIsDarkMode();

  return (
    <>
      <View style={[styles.card, isDark && darkModeStyles.subCardStyles]}>{children}</View>
      <Button
        testID="auth-submit"
        title={buttonTitle}
        disabled={disabled}
        isLoading={isLoading}
        onPress={onSubmit}
        style={styles.button}
      />
    </>
  );
}
