import { createTopTabs } from '@/components/tabs/createTopTabs';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';
import type { WalletDetailTabParams } from '@/core/routes';
import { useAppSelector } from '@/store/hooks';

import { AddressesContainer } from '../Addresses/AddressesContainer';
import { isOneAddressCoin } from '../rules/ownAddresses';
import { selectAddressesCount } from '../state/selectors';
import { TransactionsContainer } from '../Transactions/TransactionsContainer';
import { walletDetailStyles as styles } from './walletDetailStyles';

const Tabs = createTopTabs<WalletDetailTabParams>();

export function WalletDetailTabsRoutes({ currency }: { currency: string }) {
  const t = useTranslate();
  const count = useAppSelector((state) => selectAddressesCount(state, currency));
  const countKey = isOneAddressCoin(currency) ? 'address.addressesCountOfOne' : 'address.addressesCountOfFive';

  return (
    <Tabs.Navigator barStyle={styles.tabBar}>
      <Tabs.Screen
        name="Addresses"
        component={AddressesContainer}
        options={{ title: t(countKey, { count: count ?? UNKNOWN_FIGURE }) }}
      />
      <Tabs.Screen
        name="Transactions"
        component={TransactionsContainer}
        options={{ title: t('walletDetailMenu.transactions') }}
      />
    </Tabs.Navigator>
  );
}
