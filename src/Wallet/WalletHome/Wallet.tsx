import { useState } from 'react';
import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { searchTickers } from '@/components/coins/searchTickers';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { cleanSearch } from '@/components/inputs/pickerEntries';
import { TextInputRightItem } from '@/components/inputs/TextInputRightItem';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { ListWallet } from './ListWallet';
import { TotalCard } from './TotalCard';
import { walletStyles as styles } from './walletStyles';

type Props = {
  /** Tickers only: the total and each row read their own figures, so a message draws those and not the screen. */
  tickers: readonly string[];
  isLoading: boolean;
  onReload: () => void;
  onOpenCoin: (ticker: string) => void;
};

export function Wallet({ tickers, isLoading, onReload, onOpenCoin }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const [search, setSearch] = useState('');
  const hasCoins = tickers.length > 0;

  return (
    <View testID="wallet-home" style={[styles.screen, isDark && darkModeStyles.backgroundFillColor]}>
      <HeaderContainer title={t('wallet.walletCoinSelection')} />
      <TotalCard />
      <TextInputRightItem
        nameIcon="search"
        placeholder={t('wallet.search')}
        value={search}
        onChangeText={(text) => setSearch(cleanSearch(text.trim()))}
        disabled={!hasCoins}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        style={styles.search}
      />
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
      <ListWallet
        data={searchTickers(tickers, search)}
        hasCoins={hasCoins}
        isLoading={isLoading}
        onReload={onReload}
        onPress={onOpenCoin}
      />
    </View>
  );
}
