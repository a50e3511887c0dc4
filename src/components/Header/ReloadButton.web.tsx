import { use } from 'react';
import { StyleSheet } from 'react-native';

import { sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Touchable } from '../buttons/Touchable';
import { AppIcon } from '../icons/AppIcon';
import { reloadsInSight } from '../lists/reloadsInSight';
import { Spinner } from '../Spinner';
import { Colors } from '../theme/Colors';
import { ParentWindowContext } from '../windows/host/ParentWindowContext';
import { useSignal } from '../windows/host/signal';
import { headerStyles } from './headerStyles';

/** Reloads what stands under the header in sight. */
export function ReloadButton({ color = Colors.WHITE }: { color?: string }) {
  const t = useTranslate();
  const windowId = use(ParentWindowContext);
  const reload = useSignal(reloadsInSight)
    .filter((other) => other.windowId === windowId)
    .at(-1);
  if (!reload) return null;

  // Busy rather than disabled, which would take the keyboard's focus away.
  const { isRefreshing, onRefresh } = reload;
  return (
    <Touchable
      adjoins
      label={t('added.reload')}
      aria-busy={isRefreshing}
      onPress={() => !isRefreshing && onRefresh()}
      style={headerStyles.button}
    >
      {isRefreshing ? <Spinner size="small" /> : <AppIcon name="refresh" style={[styles.glyph, { color }]} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  glyph: { fontSize: sp(20) },
});
