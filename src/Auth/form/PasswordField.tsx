import { IconButton } from '@/components/buttons/IconButton';
import { Colors } from '@/components/theme/Colors';
import { darkMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { AuthField, type AuthFieldProps } from './AuthField';
import { formStyles as styles } from './formStyles';

type Props = AuthFieldProps & { isShowPassword: boolean; onShowPassword: () => void };

export function PasswordField({ isShowPassword, onShowPassword, ...fieldProps }: Props) {
  const t = useTranslate();
  const shownColor = useIsDarkMode() ? darkMode.BLUE_COLOR : Colors.BLUE;

  return (
    <AuthField
      testID="auth-password"
      secureTextEntry={!isShowPassword}
      styleRight={styles.eyeSlot}
      rightItem={
        <IconButton
          iconName="eye"
          label={t(isShowPassword ? 'added.hidePassword' : 'added.showPassword')}
          size={20}
          color={isShowPassword ? shownColor : undefined}
          onPress={onShowPassword}
          style={styles.eye}
        />
      }
      {...fieldProps}
    />
  );
}
