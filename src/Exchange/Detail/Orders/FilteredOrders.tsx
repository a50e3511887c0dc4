import { type ReactElement, useState } from 'react';
import { View } from 'react-native';

import { FilterButton } from '@/components/buttons/FilterButton';
import { List } from '@/components/lists/List';
import { Colors } from '@/components/theme/Colors';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import type { ExchangeOrder, OrdersFilters, OrdersList } from '../../state/records';
import {
  selectActiveOrders,
  selectHasOrdersFailed,
  selectHistoryOrders,
  selectIsLoadingOrders,
} from '../../state/selectors';
import { ExchangeOrdersFilter } from './ExchangeOrdersFilter';
import { ordersStyles as styles } from './ordersStyles';

type Props = {
  list: OrdersList;
  filters: OrdersFilters;
  onFilters: (filters: OrdersFilters) => void;
  onRefresh: () => void;
  emptyText: string;
  renderOrder: (order: ExchangeOrder) => ReactElement;
};

/** One of the two lists of own orders, under its filter. */
export function FilteredOrders({ list, filters, onFilters, onRefresh, emptyText, renderOrder }: Props) {
  const t = useTranslate();
  const orders = useAppSelector(list === 'activeOrders' ? selectActiveOrders : selectHistoryOrders);
  const isLoading = useAppSelector(selectIsLoadingOrders);
  const hasFailed = useAppSelector((state) => selectHasOrdersFailed(state, list));
  const [isOpen, setIsOpen] = useState(false);

  return (
    <View testID={list} style={styles.tab}>
      <FilterButton
        isActive={filters.tradeType !== '' || filters.pair !== ''}
        activeColor={Colors.ORANGE}
        onPress={() => setIsOpen(true)}
      />
      <List
        data={isLoading ? [] : orders}
        renderListItem={({ item }) => renderOrder(item)}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onRefresh={onRefresh}
        outdatedText={t('added.listNotRefreshed')}
        emptyText={emptyText}
        contentContainerStyle={styles.cards}
      />
      <ExchangeOrdersFilter
        isOpen={isOpen}
        closeModal={() => setIsOpen(false)}
        parentFilters={filters}
        onFilters={onFilters}
      />
    </View>
  );
}
