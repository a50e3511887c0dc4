import { selectAllPrices, selectP2PList } from '@/store/prices';
import { selectNamesOf } from '@/store/selectNamesOf';
import type { RootState } from '@/store/types';

export const selectP2PTickers = selectNamesOf(selectP2PList);
export const selectPricedTickers = selectNamesOf(selectAllPrices);
export const selectIsP2PLoading = (state: RootState) => state.p2p.isLoading;
export const selectCryptoCurrency = (state: RootState) => state.p2p.cryptoCurrency;
