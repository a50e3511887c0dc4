import type { MaterialTopTabScreenProps } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';

import { createTopTabs } from '@/components/tabs/createTopTabs';
import { useTabVisit } from '@/components/tabs/useTabVisit';
import { useTranslate } from '@/core/localeService';
import type { ExchangeDetailTabParams, ExchangeOrdersTabParams } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { changeTabName } from '../../state/exchangeDetail/exchangeDetailActions';
import type { TradeSide } from '../../state/records';
import { selectPairCode } from '../../state/selectors';
import { ActiveOrdersContainer } from './ActiveOrdersContainer';
import { ExchangeOrdersFooter } from './ExchangeOrdersFooter';
import { OrderHistoryContainer } from './OrderHistoryContainer';
import { ordersStyles as styles } from './ordersStyles';

const Tabs = createTopTabs<ExchangeOrdersTabParams>();

export function Orders({ navigation }: MaterialTopTabScreenProps<ExchangeDetailTabParams, 'Orders'>) {
  const dispatch = useAppDispatch();
  useTabVisit(`exchange_orders_${useAppSelector(selectPairCode)}`);

  const trade = (side: TradeSide) => {
    dispatch(changeTabName(side));
    navigation.navigate('SellBuy');
  };

  return (
    <View style={styles.tab}>
      <ExchangeOrdersTabs />
      <ExchangeOrdersFooter onTrade={trade} />
    </View>
  );
}

function ExchangeOrdersTabs() {
  const t = useTranslate();

  return (
    <Tabs.Navigator barStyle={styles.tabBar}>
      <Tabs.Screen
        name="ActiveOrders"
        component={ActiveOrdersContainer}
        options={{ title: t('exchangeDetail.active') }}
      />
      <Tabs.Screen
        name="OrderHistory"
        component={OrderHistoryContainer}
        options={{ title: t('exchangeDetail.orderHistory') }}
      />
    </Tabs.Navigator>
  );
}
