import { apiClient } from '@/core/api/apiClient';
import { selectLang } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { readOrders } from './exchangeOrders/readOrders';
import type { ExchangeOrder } from './records';

/** A pair's finished orders as the service has them now; nothing if they can't be read. The lists on screen stay. */
export const readFinishedOrders =
  (pair: string): AppThunk<Promise<ExchangeOrder[] | undefined>> =>
  async (_, getState) => {
    const query = { type: 2, lang: selectLang(getState()), pair };
    const answer = await apiClient.get<{ orders?: unknown } | null>('/v2/mobile/trading/my-order', query);
    return answer.kind === 'success' ? readOrders(answer.params?.orders) : undefined;
  };
