import { Image, StyleSheet, View } from 'react-native';

import { sp } from '@/core/config';

import { useDarkLook } from '../theme/useDarkLook';
import { getCryptoColor, getCryptoImage } from './cryptoCurrencyHelpers';

type Props = { ticker: string; darkMode?: boolean };

/** A coin's picture for the theme, `size` design points across; nothing for a coin that has none. */
export function CoinIcon({ ticker, size, darkMode }: Props & { size: number }) {
  const isDark = useDarkLook(darkMode);
  const key = ticker.toUpperCase();
  const source = (isDark ? getCryptoImage(`${key}_DARK`) : undefined) ?? getCryptoImage(key);
  if (source === undefined) return null;

  return <Image aria-hidden source={source} style={{ width: sp(size), height: sp(size) }} />;
}

/** The picture in a circle of the coin's tint, as rows show it. */
export function CoinCircle({ ticker, darkMode }: Props) {
  return (
    <View style={[styles.circle, { backgroundColor: getCryptoColor(ticker.toUpperCase()) }]}>
      <CoinIcon ticker={ticker} size={30} darkMode={darkMode} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: sp(48), height: sp(48), borderRadius: sp(24), alignItems: 'center', justifyContent: 'center' },
});
