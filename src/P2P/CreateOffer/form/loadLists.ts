import type { Answer } from '@/core/api/answer';
import type { AppThunk } from '@/store/types';

import type { OfferType } from '../../state/offerRecords';
import {
  getCountries,
  getCurrencies,
  getLimits,
  getPaymentMethods,
  getTemplate,
} from '../../state/tradingOffers/tradingOffersActions';
import { selectOfferCountries, selectOfferCurrencies } from '../../state/tradingOffers/tradingOffersSelectors';
import { countryNameOf, type Lists } from './fills';

export const valueOf = <Value>(answer: Answer<Value> | undefined) =>
  answer?.kind === 'success' ? answer.params : undefined;

/** Loads what the form of a coin chooses from and, for `templateType`, the template. Whatever fails is left out. */
export const loadLists =
  (coin: string, templateType?: OfferType): AppThunk<Promise<Lists>> =>
  async (dispatch, getState) => {
    const [limits, countryList] = await Promise.all([
      coin ? dispatch(getLimits(coin)) : undefined,
      dispatch(getCountries()),
      dispatch(getCurrencies(coin)),
    ]);
    const lists = {
      minAmount: valueOf(limits)?.min,
      fiats: selectOfferCurrencies(getState(), coin)?.map(({ identify }) => identify) ?? [],
      countries: selectOfferCountries(getState()),
    };
    if (!templateType || lists.fiats.length === 0 || !valueOf(countryList)) return lists;

    const template = valueOf(await dispatch(getTemplate(templateType))) ?? undefined;
    const country = countryNameOf(lists.countries, template?.country);
    const methods = country ? valueOf(await dispatch(getPaymentMethods(country))) : undefined;
    return { ...lists, template, methods };
  };
