import { StyleSheet, View } from 'react-native';

import { ZorLimitBanner } from '@/components/banners/ZorLimitBanner';
import { SubHeaderCryptoCurrency } from '@/components/coins/SubHeaderCryptoCurrency';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { UnknownOutcomeNotice } from '@/components/warnings/UnknownOutcomeNotice';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { selectHasMyDealsFailed, selectIsMyDealsLoading } from '../state/deals/dealSelectors';
import { selectMyOfferList } from '../state/myOffers/myOffersSelectors';
import { P2PDetailTabsRoutes } from './P2PDetailTabsRoutes';
import { RateCards } from './RateCards';

type Props = { coin: string; isAuthorized: boolean; onBack: () => void };

export function P2PDetail({ coin, isAuthorized, onBack }: Props) {
  const t = useTranslate();
  const areDealsOld = useAppSelector((state) => selectIsMyDealsLoading(state) || selectHasMyDealsFailed(state));
  const areOffersOld = useAppSelector((state) => {
    const { isLoading, hasFailed } = selectMyOfferList(state);
    return isLoading || hasFailed;
  });

  return (
    <View testID="p2p-detail" style={styles.screen}>
      <HeaderContainer title={t('p2p.p2pMarketplace')} />
      <UnknownOutcomeNotice place="offers" thing={coin} tab="MyOffers" isListOld={areOffersOld} />
      <UnknownOutcomeNotice place="deals" thing={coin} tab="Deals" isListOld={areDealsOld} />
      <View style={styles.cards}>
        <SubHeaderCryptoCurrency cryptoCurrency={coin} onPressLeftElement={onBack} />
        {coin === 'ZOR' && <ZorLimitBanner style={styles.banner} />}
        <RateCards coin={coin} isAuthorized={isAuthorized} />
      </View>
      <P2PDetailTabsRoutes coin={coin} isAuthorized={isAuthorized} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  cards: { paddingHorizontal: width(16) },
  banner: { marginTop: width(2), marginHorizontal: 0 },
});
