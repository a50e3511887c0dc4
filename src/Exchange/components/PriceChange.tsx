import { StyleSheet, Text, View } from 'react-native';

import { AppIcon } from '@/components/icons/AppIcon';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { trimSeparator } from '@/core/appHelpers';
import { fontFamily, sp, width } from '@/core/config';
import type { Numeric } from '@/core/decimal';

import { trendOf } from './trend';

/** The change of a price over 24 hours. */
export function PriceChange({ percent }: { percent: Numeric }) {
  const isDark = useDarkLook();
  const { color, fill, iconName } = trendOf(percent);

  return (
    <View style={[styles.change, fill && !isDark && [styles.box, { backgroundColor: fill }]]}>
      {iconName && <AppIcon name={iconName} size={sp(13)} style={{ color }} />}
      <Text style={[styles.text, { color }]}>{`${trimSeparator(percent, 2)}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  change: { flexDirection: 'row', alignItems: 'center', gap: width(3), paddingVertical: width(3) },
  box: { paddingHorizontal: width(6), borderRadius: width(4) },
  text: { fontFamily: fontFamily.Roboto700, fontSize: sp(13), fontVariant: ['tabular-nums'] },
});
