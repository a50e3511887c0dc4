import { StyleSheet, Text, View } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { IconButton } from '../buttons/IconButton';
import { ListItem } from '../lists/ListItem';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { CoinIcon } from './CoinIcon';

type Props = {
  cryptoCurrency: string;
  onPressLeftElement: () => void;
  /** The bar stands on a wallet's screen. */
  wallet?: boolean;
  /** Stands in place of the coin's picture and ticker. */
  title?: string;
  isFavorite?: boolean;
  /** Brings the star, and is called by it. */
  onPressRightElement?: () => void;
};

export function SubHeaderCryptoCurrency({
  cryptoCurrency,
  onPressLeftElement,
  wallet,
  title,
  isFavorite,
  onPressRightElement,
}: Props) {
  const t = useTranslate();
  const isDark = useDarkLook();

  return (
    <ListItem
      noPadding
      style={[styles.bar, isDark && (wallet ? darkModeStyles.secondaryColor : darkModeStyles.mainBackgroundColor)]}
      leftElement={
        <IconButton
          iconName="arrow-right-left"
          size={24}
          label={t('added.back')}
          darkMode={isDark}
          onPress={() => onPressLeftElement()}
        />
      }
      styleBody={styles.middle}
      bodyElement={
        <>
          {!title && <CoinIcon ticker={cryptoCurrency} size={15} darkMode={isDark} />}
          <Text numberOfLines={1} style={[styles.title, isDark && darkModeStyles.textWhiteColor]}>
            {title || cryptoCurrency}
          </Text>
          {wallet && cryptoCurrency === 'ZOR' && (
            <Text numberOfLines={1} style={[styles.note, isDark && darkModeStyles.secondaryTextColor]}>
              {t('walletDetail.tradeBalance')}
            </Text>
          )}
        </>
      }
      rightElement={
        onPressRightElement ? (
          <IconButton
            iconName={isFavorite ? 'star_fill' : 'star'}
            size={15}
            color={isFavorite ? Colors.YELLOW : undefined}
            role="checkbox"
            aria-checked={Boolean(isFavorite)}
            label={t('added.favorite')}
            darkMode={isDark}
            style={styles.counterweight}
            onPress={() => onPressRightElement()}
          />
        ) : (
          <View style={styles.counterweight} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    height: sp(32),
    marginTop: height(14),
    paddingHorizontal: width(10),
    borderRadius: width(4),
    borderTopLeftRadius: width(16),
    borderTopRightRadius: width(16),
    backgroundColor: Colors.WHITE,
  },
  middle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: width(6) },
  title: { ...Font.font, fontFamily: fontFamily.Roboto700, flexShrink: 1 },
  note: { ...Font.fieldFont, flexShrink: 1 },
  // As wide as the back caret, so that the middle stays centred.
  counterweight: { width: 24, height: 24 },
});
