import { RefreshControl } from 'react-native';

import { darkMode, lightMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';

type Options = { onRefresh?: () => void; isRefreshing: boolean; isDark: boolean };

/** On phones the user reloads by pulling. Gives what a scroll view takes as its `refreshControl`. */
export function useRefresh({ onRefresh, isRefreshing, isDark }: Options) {
  const t = useTranslate();
  if (!onRefresh) return undefined;

  const { SPINNER_COLOR } = isDark ? darkMode : lightMode;
  return (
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
}
