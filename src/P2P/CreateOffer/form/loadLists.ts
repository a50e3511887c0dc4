import type { Answer } from '@/core/api/answer';
import { selectLang } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { offerToForm } from '../../rules/ownOffer';
import type { OfferType } from '../../state/offerRecords';
import { readOneOffer } from '../../state/offerRequests';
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

/** What the form starts from: an offer that is changed, or the template of new ones. */
export type Start = { offerId?: number; templateType?: OfferType };

/**
 * Loads what the form of a coin chooses from, and what it starts from. Whatever fails is left out, but for the offer to
 * be changed: without its present figures there is nothing to start from.
 */
export const loadLists =
  (coin: string, { offerId, templateType }: Start): AppThunk<Promise<Lists | undefined>> =>
  async (dispatch, getState) => {
    const [limits, countryList, , offerReply] = await Promise.all([
      coin ? dispatch(getLimits(coin)) : undefined,
      dispatch(getCountries()),
      dispatch(getCurrencies(coin)),
      offerId ? readOneOffer(offerId, selectLang(getState()), 'editor.offer') : undefined,
    ]);
    const offer = valueOf(offerReply);
    if (offerId && !offer) return undefined;
    const lists = {
      minAmount: valueOf(limits)?.min,
      fiats: selectOfferCurrencies(getState(), coin)?.map(({ identify }) => identify) ?? [],
      countries: selectOfferCountries(getState()),
      offer: offer && offerToForm(offer),
    };
    if (!templateType || lists.fiats.length === 0 || !valueOf(countryList)) return lists;

    const template = valueOf(await dispatch(getTemplate(templateType))) ?? undefined;
    const country = countryNameOf(lists.countries, template?.country);
    const methods = country ? valueOf(await dispatch(getPaymentMethods(country))) : undefined;
    return { ...lists, template, methods };
  };
