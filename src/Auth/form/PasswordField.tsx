import { EyeButton } from '@/components/inputs/EyeButton';

import { AuthField, type AuthFieldProps } from './AuthField';
import { formStyles as styles } from './formStyles';

type Props = AuthFieldProps & { isShowPassword: boolean; onShowPassword: () => void };

export function PasswordField({ isShowPassword, onShowPassword, ...fieldProps }: Props) {
  return (
    <AuthField
      testID="auth-password"
      secureTextEntry={!isShowPassword}
      styleRight={styles.eyeSlot}
      rightItem={<EyeButton isShown={isShowPassword} onPress={onShowPassword} style={styles.eye} />}
      {...fieldProps}
    />
  );
}
