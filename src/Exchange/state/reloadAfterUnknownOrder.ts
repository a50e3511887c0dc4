import type { AppThunk } from '@/store/types';

import { getBothBookSides } from './exchangeDetailSellBuy/exchangeDetailSellBuyActions';
import { reloadAfterOrder } from './reloadAfterOrder';

/** An order or a cancellation that got no answer may have gone through: loads again all that would show it. */
export const reloadAfterUnknownOrder = (): AppThunk<Promise<void>> => (dispatch) => {
  dispatch(getBothBookSides());
  return dispatch(reloadAfterOrder());
};
