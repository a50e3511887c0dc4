import { useDeferredValue, useState } from 'react';
import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { CoinSearchField } from '@/components/coins/CoinSearchField';
import { searchTickers } from '@/components/coins/searchTickers';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { UnknownOutcomeLinks } from '@/components/warnings/UnknownOutcomeNotice';
import { useTranslate } from '@/core/localeService';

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
  const [search, setSearch] = useState('');
  const hasCoins = tickers.length > 0;
  // The rows are most of the work of opening this tab, so the tap is answered first.
  const hasOpened = useDeferredValue(true, false);

  return (
    <View testID="wallet-home" style={styles.screen}>
      <HeaderContainer title={t('wallet.walletCoinSelection')} />
      <UnknownOutcomeLinks places={['transactions']} />
      <TotalCard />
      <CoinSearchField placeholder={t('wallet.search')} value={search} onChange={setSearch} disabled={!hasCoins} />
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
      {hasOpened && (
        <ListWallet
          data={searchTickers(tickers, search)}
          hasCoins={hasCoins}
          isLoading={isLoading}
          onReload={onReload}
          onPress={onOpenCoin}
        />
      )}
    </View>
  );
}
