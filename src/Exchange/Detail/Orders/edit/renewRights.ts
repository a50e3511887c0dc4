import { selectIsZizTradingAvailable } from '@/store/selectors';
import { checkTradingZizAvailable } from '@/store/settings/actions/restrictions';
import { getListCheckSubscriptions } from '@/store/settings/actions/subscriptions';
import { showRejection } from '@/store/showServiceError';
import type { AppThunk } from '@/store/types';

import { isZizPair } from '../../../rules/tradingLimits';
import type { ExchangeOrder } from '../../../state/records';
import { tickersOf } from '../orderFacts';

/**
 * Asks anew for what can forbid an order in ZIZ, since no message tells of it: a pause of the trade, and a subscription that
 * has run out. Gives whether both are known and the trade goes on.
 */
export const renewRights =
  (order: ExchangeOrder): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!isZizPair(tickersOf(order))) return true;
    const answers = await Promise.all([dispatch(checkTradingZizAvailable()), dispatch(getListCheckSubscriptions())]);
    const missing = answers.find(({ kind }) => kind !== 'success');
    if (missing) showRejection(missing);
    return !missing && selectIsZizTradingAvailable(getState());
  };
