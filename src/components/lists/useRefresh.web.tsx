import { StyleSheet } from 'react-native';

import { sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Touchable } from '../buttons/Touchable';
import { AppIcon } from '../icons/AppIcon';
import { Spinner } from '../Spinner';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import type { RefreshOptions, RefreshParts } from './refreshTypes';

/** A browser has no pull-to-refresh, so a small button stands above the content. */
export function useRefresh({ onRefresh, isRefreshing, isDark }: RefreshOptions): RefreshParts {
  const t = useTranslate();
  if (!onRefresh) return {};

  // Busy rather than disabled, which would take the keyboard's focus away.
  const reload = () => {
    if (!isRefreshing) onRefresh();
  };
  const reloadButton = (
    <Touchable label={t('added.reload')} aria-busy={isRefreshing} onPress={reload} style={styles.button}>
      {isRefreshing ? (
        <Spinner size="small" isDarkMode={isDark} />
      ) : (
        <AppIcon name="refresh" style={[styles.glyph, isDark && darkModeStyles.iconMainColor]} />
      )}
    </Touchable>
  );
  return { reloadButton };
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    marginBottom: -8,
    zIndex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  glyph: { fontSize: sp(18), color: Colors.SECONDARY_TEXT_COLOR },
});
