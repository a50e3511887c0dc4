import { useState } from 'react';
import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { cleanSearch } from '@/components/inputs/pickerEntries';
import { TextInputRightItem } from '@/components/inputs/TextInputRightItem';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { ListCryptoCurrency } from './ListCryptoCurrency';
import { p2pStyles as styles } from './p2pStyles';
import { shownTickers } from './shownTickers';
import type { PriceListLoad } from './usePriceListLoad';

type Props = {
  tickers: readonly string[];
  isAuthorized: boolean;
  load: PriceListLoad;
  onOpenCoin: (ticker: string) => void;
};

export function P2P({ tickers, isAuthorized, load, onOpenCoin }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const [search, setSearch] = useState('');
  const hasCoins = tickers.length > 0;

  return (
    <View style={[styles.screen, isDark && darkModeStyles.backgroundFillColor]}>
      <HeaderContainer title={`${t('p2p.p2pMarketplace')}, ${t('p2p.coinSelection')}`} />
      <TextInputRightItem
        nameIcon="search"
        placeholder={t('p2p.search')}
        value={search}
        onChangeText={(text) => setSearch(cleanSearch(text.trim()))}
        disabled={!hasCoins}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        style={styles.search}
      />
      <TechnicalWorkBannerContainer />
      {isAuthorized && <MoratoriumContainer />}
      <ListCryptoCurrency data={shownTickers(tickers, search)} hasCoins={hasCoins} load={load} onPress={onOpenCoin} />
    </View>
  );
}
