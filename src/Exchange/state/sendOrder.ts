import { errorText, isOutcomeUnknown, isRejected } from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import type { RequestThunk } from '@/store/types';

import { createBuyOrder, createSaleOrder } from './exchangeDetailSellBuy/exchangeDetailSellBuyActions';
import type { NewOrder, TradeSide } from './records';
import { reloadAfterOrder } from './reloadAfterOrder';

/**
 * Places an order on either side, which may replace a changed one, and leaves no refusal unspoken. An unknown outcome is
 * the caller's to tell.
 */
export const sendOrder =
  (side: TradeSide, order: NewOrder, isReplacement = false): RequestThunk =>
  async (dispatch) => {
    const create = side === 'Sell' ? createSaleOrder : createBuyOrder;
    const reload = () => void dispatch(reloadAfterOrder());
    const answer = await dispatch(create(order, isReplacement ? reload : undefined));
    if (answer.kind === 'success' && !isReplacement) reload();
    if (!isRejected(answer) || isOutcomeUnknown(answer)) return answer;

    const text = errorText(answer);
    const isToldAlready = answer.kind === 'failure' && text !== undefined;
    if (!isToldAlready) Toast.show({ message: text ?? translate('added.somethingWentWrong'), type: 'error' });
    return answer;
  };
