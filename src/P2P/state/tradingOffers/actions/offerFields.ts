// An offer and a template as the fields of a request.
import { type Numeric, toPlain } from '@/core/decimal';

import { offerStatuses } from '../../../rules/offerStatus';
import { isCashWay } from '../../../rules/paymentTypes';
import type { NewOffer, OfferTemplateForm } from '../../offerRecords';

/** An empty field goes out empty; "5." goes out as "5". */
const amount = (value: Numeric) => (String(value ?? '') === '' ? '' : toPlain(value));
const amountIfSet = (value: Numeric) => (value ? toPlain(value) : undefined);

function commonFields(form: OfferTemplateForm) {
  const transfers = form.paymentMethods.filter((way) => !isCashWay(way));
  return {
    type: form.type,
    maxOrderSum: amountIfSet(form.maxLimit),
    reactionTime: amountIfSet(form.reactionTime),
    sendFavorite: form.isNotifyFavorites ? 1 : 0,
    isHidden: form.isHidden ? 1 : 0,
    limit: form.isUnlimited ? 0 : 1,
    rules: form.termsTransaction,
    paymentLocation: form.paymentMethods.filter(isCashWay).map(({ name }) => name),
    paymentMethod: transfers.map(({ mathodId }) => mathodId),
    paymentType: transfers.map(({ typeId }) => typeId),
  };
}

export const offerFields = (form: NewOffer) => ({
  ...commonFields(form),
  cryptoCurrency: form.cryptoCurrency,
  currency: form.currency,
  country: form.country,
  price: amount(form.course),
  minOrderSum: amount(form.minLimit),
  maxDaySum: amount(form.dayLimit),
  maxLimitSum: form.isUnlimited ? undefined : amount(form.count),
  transactionTime: amount(form.dealTime),
  status: offerStatuses.ACTIVE,
});

export const templateFields = (form: OfferTemplateForm) => ({
  ...commonFields(form),
  currency: form.currency || undefined,
  country: form.country || undefined,
  minOrderSum: amountIfSet(form.minLimit),
  maxDaySum: amountIfSet(form.dayLimit),
  transactionTime: amountIfSet(form.dealTime),
});
