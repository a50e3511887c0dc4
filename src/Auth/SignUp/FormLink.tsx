import { Text } from 'react-native';

import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useIsDarkMode } from '@/store/hooks';

import { signUpStyles as styles } from './signUpStyles';

export function FormLink({ title, ...touchableProps }: TouchableProps & { title: string }) {
  const isDark = useIsDarkMode();

  return (
    <Touchable role="link" {...touchableProps}>
      <Text style={[styles.link, isDark && darkModeStyles.blueColor]}>{title}</Text>
    </Touchable>
  );
}
