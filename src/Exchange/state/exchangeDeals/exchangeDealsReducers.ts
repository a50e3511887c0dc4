import type { Failure } from '@/core/api/answer';
import type { Numeric } from '@/core/decimal';

import { type ExchangeAction, exchangeActionTypes } from '../exchange/exchangeActionTypes';
import type { ExchangeDeal, ReadStatus } from '../records';
import { type ExchangeDealsAction, exchangeDealsActionTypes as types } from './exchangeDealsActionTypes';

type ExchangeDealsState = {
  errors: Failure | null;
  /** Shared by both lists; each has its status besides. */
  isLoading: boolean;
  /** The code of the pair that the lists belong to. */
  pair: string | null;
  /** The market's deals in the open pair. */
  historyDeals: ExchangeDeal[];
  historyDealsStatus: ReadStatus;
  myDeals: ExchangeDeal[];
  myDealsStatus: ReadStatus;
  /** The amount that fills a volume bar. */
  lenghtRow?: Numeric;
};

const initialExchangeDealsState: ExchangeDealsState = {
  errors: null,
  isLoading: false,
  pair: null,
  historyDeals: [],
  historyDealsStatus: 'unread',
  myDeals: [],
  myDealsStatus: 'unread',
};

export function ExchangeDealsReducers(
  state = initialExchangeDealsState,
  action: ExchangeDealsAction | ExchangeAction,
): ExchangeDealsState {
  switch (action.type) {
    case exchangeActionTypes.SET_PAIR:
      return action.pair === state.pair ? state : { ...initialExchangeDealsState, pair: action.pair };

    case types.GET_HISTORY_DEALS_REQUEST:
      return { ...state, isLoading: true, historyDealsStatus: 'running' };
    case types.GET_HISTORY_DEALS_SUCCESS: {
      const { deals: historyDeals, lenghtRow } = action;
      return { ...state, isLoading: false, historyDealsStatus: 'done', historyDeals, lenghtRow };
    }
    case types.GET_HISTORY_DEALS_FAIL:
      return { ...state, isLoading: false, historyDealsStatus: 'failed' };
    case types.GET_HISTORY_DEALS_FROM_SOCKET:
      return { ...state, historyDeals: action.deals };

    case types.GET_MY_DEALS_REQUEST:
      return { ...state, isLoading: true, myDealsStatus: 'running' };
    case types.GET_MY_DEALS_SUCCESS:
      return { ...state, isLoading: false, myDealsStatus: 'done', myDeals: action.deals };
    case types.GET_MY_DEALS_FAIL:
      return { ...state, isLoading: false, myDealsStatus: 'failed' };
    case types.GET_MY_DEALS_FROM_SOCKET:
      return { ...state, myDeals: action.deals };
    default:
      return state;
  }
}
