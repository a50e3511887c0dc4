import { useState } from 'react';
import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { CoinSearchField } from '@/components/coins/CoinSearchField';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { UnknownOutcomeLinks } from '@/components/warnings/UnknownOutcomeNotice';
import { useTranslate } from '@/core/localeService';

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
  const [search, setSearch] = useState('');
  const hasCoins = tickers.length > 0;

  return (
    <View style={styles.screen}>
      <HeaderContainer title={`${t('p2p.p2pMarketplace')}, ${t('p2p.coinSelection')}`} />
      <UnknownOutcomeLinks places={['deals', 'dealStatus', 'offers']} />
      <CoinSearchField placeholder={t('p2p.search')} value={search} onChange={setSearch} disabled={!hasCoins} />
      <TechnicalWorkBannerContainer />
      {isAuthorized && <MoratoriumContainer />}
      <ListCryptoCurrency data={shownTickers(tickers, search)} hasCoins={hasCoins} load={load} onPress={onOpenCoin} />
    </View>
  );
}
