import { StyleSheet } from 'react-native';

import { createTopTabs } from '@/components/tabs/createTopTabs';
import { coins } from '@/core/coins';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import type { P2PDetailTabParams } from '@/core/routes';

import { DealsContainer } from '../Deals/DealsContainer';
import { MyOffersContainer } from '../MyOffers/MyOffersContainer';
import { TradingOffersBuyScreen, TradingOffersSaleScreen } from '../TradingOffers/TradingOffersScreens';

const Tabs = createTopTabs<P2PDetailTabParams>();

export function P2PDetailTabsRoutes({ coin, isAuthorized }: { coin: string; isAuthorized: boolean }) {
  const t = useTranslate();
  const isTraded = !coins[coin]?.hasDealsOnly;
  if (!isTraded && !isAuthorized) return null;

  return (
    <Tabs.Navigator barStyle={styles.bar}>
      {isTraded && (
        <>
          <Tabs.Screen
            name="TradingOffersBuy"
            component={TradingOffersBuyScreen}
            options={{ title: t('tradingOffers.buy') }}
          />
          <Tabs.Screen
            name="TradingOffersSale"
            component={TradingOffersSaleScreen}
            options={{ title: t('tradingOffers.sale') }}
          />
        </>
      )}
      {isAuthorized && (
        <Tabs.Screen name="Deals" component={DealsContainer} options={{ title: t('p2pDetail.myDeals') }} />
      )}
      {isAuthorized && isTraded && (
        <Tabs.Screen name="MyOffers" component={MyOffersContainer} options={{ title: t('p2pDetail.myOffers') }} />
      )}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: width(2), marginHorizontal: width(16), borderRadius: width(4), overflow: 'hidden' },
});
