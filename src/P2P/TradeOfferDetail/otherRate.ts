import { apiClient } from '@/core/api/apiClient';
import { isPositive, type Numeric } from '@/core/decimal';
import { translate } from '@/core/localeService';
import { RootToast } from '@/core/toast';
import { selectLang } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { formatRate } from '../rules/formatRate';
import type { P2POffer } from '../state/offerRecords';
import { memberOf } from '../state/offerRequests';

/**
 * Nothing in the request for a deal holds the service to the rate that was agreed to, which may change on the way.
 * Whoever has come to other amounts by that must hear of it before anybody pays.
 */
export const tellOfOtherRate =
  (dealId: number, { price, currency }: P2POffer): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const answer = await apiClient.get('/v2/mobile/order/order', { id: dealId, lang: selectLang(getState()) });
    const order = answer.kind === 'success' && memberOf(answer.params, 'order');
    const rate = memberOf(order, 'price') as Numeric;
    if (!isPositive(rate) || formatRate(rate) === formatRate(price)) return;
    const message = translate('added.rateChangedOnTheWay', { rate: `${formatRate(rate)} ${currency}` });
    RootToast.show({ message, type: 'error' });
  };
