import { createTopTabs } from '@/components/tabs/createTopTabs';
import { useTabVisit } from '@/components/tabs/useTabVisit';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { useTranslate } from '@/core/localeService';
import type { ExchangeDealsTabParams } from '@/core/routes';
import { useAppSelector } from '@/store/hooks';
import { selectIsAuthorized } from '@/store/selectors';

import { selectPairCode } from '../../state/selectors';
import { ExchangeDealsContainer } from './ExchangeDealsContainer';
import { exchangeDealsStyles as styles } from './exchangeDealsStyles';

const Tabs = createTopTabs<ExchangeDealsTabParams>();

export function ExchangeDealsTabsContainer() {
  const isAuthorized = useAppSelector(selectIsAuthorized);
  useTabVisit(`exchange_deals_${useAppSelector(selectPairCode)}`);
  return <ExchangeDealsTabs isAuthorized={isAuthorized} />;
}

function ExchangeDealsTabs({ isAuthorized }: { isAuthorized: boolean }) {
  const t = useTranslate();
  const isDark = useDarkLook();

  return (
    <Tabs.Navigator barStyle={styles.tabBar} style={!isDark && styles.lightGround}>
      <Tabs.Screen
        name="DealHistory"
        component={ExchangeDealsContainer}
        initialParams={{ activeMenuIndex: 0 }}
        options={{ title: t('exchangeDetail.dealHistory') }}
      />
      {isAuthorized && (
        <Tabs.Screen
          name="MyDeals"
          component={ExchangeDealsContainer}
          initialParams={{ activeMenuIndex: 1 }}
          options={{ title: t('exchangeDetail.myDeals') }}
        />
      )}
    </Tabs.Navigator>
  );
}
