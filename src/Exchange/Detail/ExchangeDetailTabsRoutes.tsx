import { StyleSheet } from 'react-native';

import { createTopTabs } from '@/components/tabs/createTopTabs';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import type { ExchangeDetailTabParams } from '@/core/routes';

import { ExchangeDealsTabsContainer } from './Deals/ExchangeDealsTabs';
import { ExchangeGraphTabsContainer } from './Graph/ExchangeGraphTabsContainer';
import { Orders } from './Orders/Orders';
import { ExchangeDetailTradingContainer } from './Trading/ExchangeDetailTradingContainer';

const Tabs = createTopTabs<ExchangeDetailTabParams>();

export function ExchangeDetailTabsRoutes({ isAuthorized }: { isAuthorized: boolean }) {
  const t = useTranslate();

  return (
    <Tabs.Navigator barStyle={styles.bar}>
      <Tabs.Screen
        name="SellBuy"
        component={ExchangeDetailTradingContainer}
        options={{ title: t('p2pDetail.trading') }}
      />
      {isAuthorized && <Tabs.Screen name="Orders" component={Orders} options={{ title: t('exchangeDetail.orders') }} />}
      <Tabs.Screen name="Deals" component={ExchangeDealsTabsContainer} options={{ title: t('exchangeDetail.deals') }} />
      <Tabs.Screen
        name="Graphs"
        component={ExchangeGraphTabsContainer}
        options={{ title: t('exchangeDetail.graph') }}
      />
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: width(8), borderTopLeftRadius: width(16), borderTopRightRadius: width(16) },
});
