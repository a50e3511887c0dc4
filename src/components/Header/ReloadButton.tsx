import { use, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Touchable } from '../buttons/Touchable';
import { AppIcon } from '../icons/AppIcon';
import { type Reload, reloadsInSight } from '../lists/reloadsInSight';
import { Spinner } from '../Spinner';
import { Colors } from '../theme/Colors';
import { ParentWindowContext } from '../windows/host/ParentWindowContext';
import { headerStyles } from './headerStyles';

/** What a browser's user can reload under the header in sight. On phones, which are pulled, there is never anything. */
export function useReload(isFocused: boolean): Reload | undefined {
  const windowId = use(ParentWindowContext);
  const find = () => reloadsInSight.get().filter((reload) => reload.windowId === windowId);
  return useSyncExternalStore(reloadsInSight.subscribe, () => (isFocused ? find().at(-1) : undefined));
}

type LookProps = { isRefreshing: boolean; color?: string };

export const ReloadGlyph = ({ isRefreshing, color = Colors.WHITE }: LookProps) => (
  <View style={headerStyles.button}>
    {isRefreshing ? <Spinner size="small" /> : <AppIcon name="refresh" style={[styles.glyph, { color }]} />}
  </View>
);

export function ReloadButton({ isRefreshing, onRefresh, color }: Reload & LookProps) {
  const t = useTranslate();

  // Busy rather than disabled, which would take the keyboard's focus away.
  return (
    <Touchable adjoins label={t('added.reload')} aria-busy={isRefreshing} onPress={() => !isRefreshing && onRefresh()}>
      <ReloadGlyph isRefreshing={isRefreshing} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  glyph: { fontSize: sp(20) },
});
