// The lists and figures that the offer editor and the filters choose from. Each answer's `params` is the value itself.
import { isRecord, removeTags } from '@/core/api/answer';
import { apiClient, type Query } from '@/core/api/apiClient';
import { getCourseLocation } from '@/core/appHelpers';
import { toList } from '@/core/helpers/toList';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import type { Dictionaries, OfferCountry, OfferTemplate, OfferType, P2PPaymentMethod } from '../../offerRecords';
import { asRecordList, memberOf, picked } from '../../offerRequests';
import { subjectOf } from '../subjectOf';
import { type TradingOffersAction, tradingOffersActionTypes as types } from '../tradingOffersActionTypes';

const asRecord = (payload: unknown) => isRecord(payload) && payload;
const asTexts = (payload: unknown) => toList(payload)?.filter((entry) => typeof entry === 'string') ?? false;
const listIn = (name: string) => (payload: unknown) => asRecordList(memberOf(payload, name));

const SOURCES = {
  cryptoCurrencies: { group: 'GET_CRYPTO_CURRENCIES', path: '/v2/mobile/p2p/cryptocurrency-list', pick: asTexts },
  currencies: { group: 'GET_CURRENCIES', path: '/v1/server-public/p2p/currency/active-fiat', pick: asRecordList },
  countries: { group: 'GET_COUNTRIES', path: '/v2/mobile/profile/country-list', pick: listIn('list') },
  paymentMethods: { group: 'GET_PAYMENT_METHODS', path: '/v2/mobile/offer/payment-type-list', pick: listIn('list') },
  courses: { group: 'GET_COURSE', path: '/v2/mobile/offer/course', pick: asRecord },
  limits: { group: 'GET_LIMITS', path: '/v2/mobile/offer/min-max-sum', pick: asRecord },
  locations: { group: 'GET_LOCATIONS', path: '/v2/mobile/base/cities-by-country', pick: asRecordList },
  favorites: { group: 'GET_FAVORITES', path: '/v2/mobile/favorite/list', pick: asRecordList },
  marketPrices: { group: 'GET_P2P_MARKETS', path: '/v2/mobile/p2p/markets', pick: listIn('prices') },
} as const;

type Read<Value> = { query?: Query; subject?: string; onLoaded?: (value: Value) => void };

const load =
  <Field extends keyof Dictionaries>(
    field: Field,
    { query, subject = '', onLoaded }: Read<Dictionaries[Field]> = {},
  ): RequestThunk<Dictionaries[Field]> =>
  async (dispatch, getState) => {
    const { group, path, pick } = SOURCES[field as keyof Dictionaries];
    dispatch({ type: group === 'GET_P2P_MARKETS' ? types[group] : types[`${group}_REQUEST`] });
    const reply = await apiClient.get(
      path,
      { lang: selectLang(getState()), ...query },
      { slot: `tradingOffers.${field}`, id: subject },
    );
    const answer = picked<Dictionaries[Field]>(reply, pick);
    if (answer.kind === 'success') {
      dispatch({ type: types[`${group}_SUCCESS`], [field]: answer.params, subject } as unknown as TradingOffersAction);
      onLoaded?.(answer.params);
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types[`${group}_FAIL`] });
    }
    return answer;
  };

export const getCryptoCurrencies = () => load('cryptoCurrencies');

export const getCurrencies = (coin?: string) =>
  load('currencies', { query: { crypto_currency: coin?.toUpperCase() }, subject: subjectOf(coin) });

export const getCountries = (onLoaded?: (countries: OfferCountry[]) => void) => load('countries', { onLoaded });

export const getPaymentMethods = (countryName: string, onLoaded?: (methods: P2PPaymentMethod[]) => void) =>
  load('paymentMethods', { query: { country: countryName }, subject: subjectOf(countryName), onLoaded });

export const getCourse = (coin: string, fiat: string) =>
  load('courses', {
    query: {
      currency: fiat.toUpperCase(),
      cryptoCurrency: coin.toUpperCase(),
      source_price: getCourseLocation(coin, true),
    },
    subject: subjectOf(coin, fiat),
  });

export const getLimits = (coin: string) =>
  load('limits', { query: { cryptoCurrency: coin.toUpperCase() }, subject: subjectOf(coin) });

export const getLocations = (countryName: string, search: string) =>
  load('locations', {
    query: { country: countryName.toUpperCase(), search: search.toUpperCase() },
    subject: subjectOf(countryName, search),
  });

export const getFavorites = () => load('favorites');

export const getP2PMarkets = (cur: string) =>
  load('marketPrices', { query: { cur, lang: undefined }, subject: subjectOf(cur) });

/** The template is not stored. Who has saved none gets null. */
export const getTemplate =
  (type: OfferType, onLoaded?: (template: OfferTemplate | null) => void): RequestThunk<OfferTemplate | null> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_TEMPLATE });
    const reply = await apiClient.get(
      '/v2/mobile/offer/template',
      { lang: selectLang(getState()), type },
      { slot: 'tradingOffers.template', id: type },
    );
    const answer = picked<OfferTemplate | null>(reply, (payload) => asRecord(payload) || null);
    if (answer.kind === 'success') {
      dispatch({ type: types.GET_TEMPLATE_SUCCESS });
      onLoaded?.(answer.params);
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.GET_TEMPLATE_FAIL });
    }
    return answer;
  };

/** Asks whether the wait after a cancelled ZOR offer is over. */
export const canCreateOfferAction =
  (currency: string, type: OfferType): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.CAN_CREATE_OFFER });
    const answer = await apiClient.get(
      '/v2/mobile/offer/can-create',
      { lang: selectLang(getState()), currency, type },
      { slot: 'tradingOffers.canCreateOffer' },
    );
    if (answer.kind === 'success') dispatch({ type: types.CAN_CREATE_OFFER_SUCCESS });
    if (answer.kind !== 'failure') return answer;

    const reason = typeof answer.params === 'string' && answer.params;
    if (reason)
      dispatch({
        type: types.CAN_CREATE_OFFER_FAIL,
        textCannotCreateOffer: reason,
        subject: subjectOf(currency, type),
      });
    Toast.show({ message: reason ? removeTags(reason) : translate('apiService.serverError'), type: 'error' });
    return answer;
  };
