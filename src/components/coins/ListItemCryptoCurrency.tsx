import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fontFamily, sp, width } from '@/core/config';

import { ListItem } from '../lists/ListItem';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { cardRadius, Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { CoinCircle } from './CoinIcon';
import { getCryptoName } from './cryptoCurrencyHelpers';

type Props = {
  cryptoCurrency: string;
  /** A live figure is best given as a component that returns its text: then only that text is drawn again. */
  rightTitle?: ReactNode;
  rightSubtitle?: ReactNode;
  onPress?: (ticker: string) => void;
};

export function ListItemCryptoCurrency({ cryptoCurrency, rightTitle, rightSubtitle, onPress }: Props) {
  const isDark = useDarkLook();
  const title = [styles.title, isDark && darkModeStyles.textWhiteColor];
  const subtitle = [styles.subtitle, isDark && darkModeStyles.secondaryTextColor];

  return (
    <ListItem
      testID={`coin-${cryptoCurrency}`}
      onPress={onPress && (() => onPress(cryptoCurrency))}
      style={[styles.row, isDark && darkModeStyles.secondaryColor]}
      leftElement={<CoinCircle ticker={cryptoCurrency} darkMode={isDark} />}
      styleBody={styles.names}
      bodyElement={
        <>
          <Text numberOfLines={1} style={title}>
            {cryptoCurrency}
          </Text>
          <Text numberOfLines={1} style={subtitle}>
            {getCryptoName(cryptoCurrency)}
          </Text>
        </>
      }
      styleRight={styles.values}
      rightElement={
        <>
          {rightTitle ? <Text style={[title, styles.value]}>{rightTitle}</Text> : null}
          {rightSubtitle ? <Text style={[subtitle, styles.value]}>{rightSubtitle}</Text> : null}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: {
    gap: width(12),
    marginBottom: width(8),
    paddingLeft: width(12),
    paddingRight: width(16),
    paddingVertical: width(10),
    borderRadius: cardRadius,
    backgroundColor: Colors.WHITE,
  },
  names: { gap: sp(3) },
  // A long amount wraps rather than lose digits; it is the name that gives way.
  values: { gap: sp(3), maxWidth: '60%' },
  title: { ...Font.font, fontFamily: fontFamily.Roboto700, fontSize: sp(16) },
  subtitle: { ...Font.fieldFont, fontSize: sp(13) },
  value: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
