import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { darkMode, lightMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { useDarkLook } from './theme/useDarkLook';

type Props = Pick<ActivityIndicatorProps, 'size' | 'style'> & { isDarkMode?: boolean };

/** The busy indicator in the theme's colour. */
export function Spinner({ size = 'large', style, isDarkMode }: Props) {
  const t = useTranslate();
  const palette = useDarkLook(isDarkMode) ? darkMode : lightMode;
  return <ActivityIndicator aria-label={t('added.loading')} size={size} color={palette.SPINNER_COLOR} style={style} />;
}
