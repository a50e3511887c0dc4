import { removeDuplicate } from '@/core/appHelpers';
import { add } from '@/core/decimal';

import type { TransactionFilter, TransactionPage } from './transactionRecords';
import {
  type TransactionList,
  type TransactionsAction,
  transactionsActionTypes as types,
} from './transactionsActionTypes';

/** Each step replaces a slot whole, so only the flag of the latest step stands. */
export type TransactionSlot = {
  data?: TransactionPage;
  isLoading?: boolean;
  isLoadingMore?: boolean;
  isError?: boolean;
};

const slotKeys = { 0: 'all', 1: 'received', 2: 'sent', 3: 'paramining', 7: 'change' } as const;
type SlotKey = (typeof slotKeys)[TransactionFilter];
type Slots = Record<string, { [Key in SlotKey]?: TransactionSlot }>;

/** Each filter has its own, or a list that can't be refreshed would show another's rows, and a withdrawal as never made. */
export const typeRatio = (filter: TransactionFilter): SlotKey => slotKeys[filter];

type TransactionsState = {
  /** By ticker. */
  tradeTransactions: Slots;
  /** By structure address. */
  structuresTransactions: Slots;
  /** The list that the user looked at last. */
  lastAsked?: TransactionList;
};

const initialTransactionsState: TransactionsState = { tradeTransactions: {}, structuresTransactions: {} };

function withSlot(
  state: TransactionsState,
  list: TransactionList,
  next: (held?: TransactionPage) => TransactionSlot,
): TransactionsState {
  const [field, owner] =
    'address' in list
      ? (['structuresTransactions', list.address] as const)
      : (['tradeTransactions', list.currency] as const);
  const key = typeRatio(list.transactionType);
  const slots = state[field][owner];
  return { ...state, [field]: { ...state[field], [owner]: { ...slots, [key]: next(slots?.[key]?.data) } } };
}

const joined = (held: TransactionPage | undefined, page: TransactionPage, loadMore: boolean): TransactionPage => ({
  ...page,
  page: Number(page.page),
  list: removeDuplicate(loadMore && held ? held.list : [], page.list, 'id'),
});

/** Unlike a trade page, a structure's names its own number, and its rows have outputs in place of an amount. */
const asTradePage = (page: TransactionPage): TransactionPage => ({
  ...page,
  page: Number(page.page) + 1,
  list: page.list.map((row) => ({ ...row, amount: add(...(row.outputs ?? []).map(({ value }) => value)) })),
});

export function TransactionsReducers(state = initialTransactionsState, action: TransactionsAction): TransactionsState {
  switch (action.type) {
    case types.GET_TRANSACTIONS:
    case types.GET_STRUCTURES_TRANSACTIONS: {
      const { type: _type, ...lastAsked } = action;
      return withSlot({ ...state, lastAsked }, action, (data) => ({ data, isLoading: true }));
    }
    case types.GET_TRANSACTIONS_MORE:
    case types.GET_STRUCTURES_TRANSACTIONS_MORE:
      return withSlot(state, action, (data) => ({ data, isLoadingMore: true }));
    case types.GET_TRANSACTIONS_SUCCESS:
      return withSlot(state, action, (held) => ({ data: joined(held, action.data, action.loadMore) }));
    case types.GET_STRUCTURES_TRANSACTIONS_SUCCESS:
      return withSlot(state, action, (held) => ({ data: joined(held, asTradePage(action.data), action.loadMore) }));
    case types.GET_TRANSACTIONS_FAIL:
    case types.GET_STRUCTURES_TRANSACTIONS_FAIL:
      return withSlot(state, action, (data) => ({ data, isError: true }));
    default:
      return state;
  }
}
