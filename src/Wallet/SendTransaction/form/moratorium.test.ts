/*
 * Checks both moratorium selectors against one prepared state, in which ZOR has a single trade
 * address, "own". Each row gives a coin, the reasons and a target address, and expects both
 * answers together, so a change to one selector can't go unnoticed in the other.
 */
import { createStore } from '@/createStore';

import { addressesActionTypes as types } from '../../state/addresses/addressesActionTypes';
import { selectIsBarredByMoratorium, selectIsBoundToTradeBalance } from './moratorium';

function stateUnder(moratoriumReasons: number[] | undefined) {
  const store = createStore();
  const data = [{ user_address: 'own', user_date: '' }];
  store.dispatch({ type: types.GET_ADDRESSES_SUCCESS, currency: 'ZOR', data, count: 1, page: 1, loadMore: false });
  const state = store.getState();
  // Without reasons the moratorium is off, yet the list still holds 7: the first row shows that
  // the flag must be set too.
  return {
    ...state,
    settings: { ...state.settings, isMoratorium: !!moratoriumReasons, moratoriumReasons: moratoriumReasons ?? [7] },
  };
}

test.each([
  ['ZOR', undefined, 'other', { isBound: false, isBarred: false }],
  ['ZOR', [7], 'own', { isBound: true, isBarred: false }],
  ['ZOR', [7], 'other', { isBound: true, isBarred: true }],
  ['ZOR', [7, 1], 'own', { isBound: false, isBarred: true }],
  ['ZOR', [], 'own', { isBound: false, isBarred: true }],
  ['BTC', [7], 'other', { isBound: false, isBarred: false }],
])('%s under the reasons %j to the %s address: %j', (ticker, reasons, address, expected) => {
  const state = stateUnder(reasons);
  expect({
    isBound: selectIsBoundToTradeBalance(state, ticker),
    isBarred: selectIsBarredByMoratorium(state, ticker, address),
  }).toEqual(expected);
});
