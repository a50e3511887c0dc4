import { useState } from 'react';

import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { useTranslate } from '@/core/localeService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getHistoryOrders } from '../../state/exchangeOrders/exchangeOrdersActions';
import type { OrdersFilters } from '../../state/records';
import { selectPairCode } from '../../state/selectors';
import { useOwnOrders } from '../useOwnOrders';
import { FilteredOrders } from './FilteredOrders';
import { OrderHistoryItem } from './OrderHistoryItem';

export function OrderHistoryContainer() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const pair = useAppSelector(selectPairCode);
  const [filters, setFilters] = useState<OrdersFilters>({ tradeType: '', pair });
  useOwnOrders('historyOrders', filters);
  // The user is sent here to look for an order that got no answer.
  useLostAnswer('orders', () => setFilters({ tradeType: '', pair }));

  return (
    <FilteredOrders
      list="historyOrders"
      filters={filters}
      onFilters={setFilters}
      onRefresh={() => void dispatch(getHistoryOrders(filters))}
      emptyText={t('exchangeDetail.noOrderHistory')}
      renderOrder={(order) => <OrderHistoryItem order={order} />}
    />
  );
}
