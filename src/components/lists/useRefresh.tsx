import { RefreshControl } from 'react-native';

import { darkMode, lightMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import type { RefreshOptions, RefreshParts } from './refreshTypes';

/** On phones the user reloads by pulling. */
export function useRefresh({ onRefresh, isRefreshing, isDark }: RefreshOptions): RefreshParts {
  const t = useTranslate();
  if (!onRefresh) return {};

  const { SPINNER_COLOR } = isDark ? darkMode : lightMode;
  const refreshControl = (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      title={t('app.loadingData')}
      titleColor={isDark ? darkMode.TEXT_WHITE_COLOR : lightMode.MAIN_TEXT_COLOR}
      tintColor={SPINNER_COLOR}
      colors={[SPINNER_COLOR]}
      progressBackgroundColor={isDark ? darkMode.SECONDARY_COLOR : lightMode.WHITE_COLOR}
    />
  );
  return { refreshControl };
}
