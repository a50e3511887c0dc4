// A moratorium holds ZOR back in the form; of the other coins the service turns the withdrawal down itself.
import { selectIsMoratorium, selectMoratoriumReasons } from '@/store/selectors';
import type { RootState } from '@/store/types';

import { selectTradeAddresses } from '../../state/selectors';

const TRADE_ARBITRAGE = 7;

/** Under a moratorium for trade arbitrage and nothing else, ZOR may still go to the user's own trade balance. */
export function selectIsBoundToTradeBalance(state: RootState, ticker: string): boolean {
  const reasons = selectMoratoriumReasons(state);
  const isForArbitrageOnly = reasons.length > 0 && reasons.every((reason) => Number(reason) === TRADE_ARBITRAGE);
  return ticker === 'ZOR' && selectIsMoratorium(state) && isForArbitrageOnly;
}

export function selectIsBarredByMoratorium(state: RootState, ticker: string, address: string): boolean {
  if (ticker !== 'ZOR' || !selectIsMoratorium(state)) return false;
  const ownAddresses = selectTradeAddresses(state, ticker).data?.list ?? [];
  return !(selectIsBoundToTradeBalance(state, ticker) && ownAddresses.some((own) => own.user_address === address));
}
