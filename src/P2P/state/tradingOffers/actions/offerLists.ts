import { fieldError } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { coins } from '@/core/coins';
import { toPlain } from '@/core/decimal';
import { Toast } from '@/core/toast';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { coinSlots } from '../../coinSlots';
import type { OfferType, P2POffer, TradingOffersFilters } from '../../offerRecords';
import {
  asOfferList,
  offerFailure,
  type OfferListReply,
  paymentQuery,
  picked,
  readOneOffer,
} from '../../offerRequests';
import { selectCryptoCurrency } from '../../selectors';
import { tradingOffersActionTypes as types } from '../tradingOffersActionTypes';

const SLOTS = { BUY: coinSlots.listBuy, SALE: coinSlots.listSale };

const filterQuery = (filters: TradingOffersFilters) => ({
  sortType: filters.sortType,
  country: filters.country || undefined,
  currency: filters.currency || undefined,
  ...paymentQuery(filters),
  username: filters.search || undefined,
  needOnlyOnline: filters.isOnline ? 1 : undefined,
  favorite: filters.isFavorite ? 1 : undefined,
  count: filters.count ? toPlain(filters.count) : undefined,
});

const listLoader =
  (side: keyof typeof SLOTS) =>
  (page: number, vType: OfferType, filters: TradingOffersFilters): RequestThunk<OfferListReply> =>
  async (dispatch, getState) => {
    const cryptoCurrency = selectCryptoCurrency(getState())?.toUpperCase() ?? '';
    const query = {
      page,
      type: vType,
      cryptoCurrency,
      lang: selectLang(getState()),
      ...filterQuery(filters),
      // The service asks whether to list them; the filter says whether to hide them.
      isSuspicious: coins[cryptoCurrency]?.listsWithSuspicion?.includes(side)
        ? Number(!filters.isSuspicious)
        : undefined,
    };
    dispatch({ type: types[`GET_TRADING_OFFERS_${side}_REQUEST`], page, vType });
    const answer = picked<OfferListReply>(
      await apiClient.get('/v2/mobile/offer/offer-list', query, { slot: SLOTS[side] }),
      asOfferList,
    );
    if (answer.kind === 'success') {
      const { list, max_page: lastPage } = answer.params;
      dispatch({ type: types[`GET_TRADING_OFFERS_${side}_SUCCESS`], list, lastPage, page, vType });
    } else if (answer.kind !== 'cancelled') {
      const message = answer.kind === 'failure' && fieldError(answer, 'count');
      if (message) Toast.show({ message, type: 'error' });
      dispatch({ type: types[`GET_TRADING_OFFERS_${side}_FAIL`], vType });
    }
    return answer;
  };

export const getTradingOffersBuy = listLoader('BUY');
export const getTradingOffersSale = listLoader('SALE');

/** With `loading` the offer on screen stays until the new one has come, and also when none comes. */
export const getOfferDetail =
  (id: number, onLoaded?: (offer: P2POffer) => void, loading = false): RequestThunk<P2POffer> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_OFFER_DETAIL_REQUEST, loading });
    const answer = await readOneOffer(id, selectLang(getState()), 'tradingOffers.offer');
    if (answer.kind === 'success') {
      dispatch({ type: types.GET_OFFER_DETAIL_SUCCESS, offer: answer.params });
      onLoaded?.(answer.params);
    } else if (answer.kind !== 'cancelled' && !loading) {
      dispatch({ type: types.GET_OFFER_DETAIL_FAIL, failure: offerFailure(id, answer) });
    }
    return answer;
  };
