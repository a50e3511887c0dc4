import type { StyleProp, ViewStyle } from 'react-native';

import { darkMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { IconButton } from '../buttons/IconButton';
import { Colors } from '../theme/Colors';

type Props = { isShown: boolean; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Stands at the end of a secret's field, and shows or hides what was typed. */
export function EyeButton({ isShown, onPress, style }: Props) {
  const t = useTranslate();
  const shownColor = useIsDarkMode() ? darkMode.BLUE_COLOR : Colors.BLUE;

  return (
    <IconButton
      iconName="eye"
      label={t(isShown ? 'added.hidePassword' : 'added.showPassword')}
      size={20}
      color={isShown ? shownColor : undefined}
      onPress={onPress}
      style={style}
    />
  );
}
