/*
 * Supplies lists, a stored offer and event builders for the draft tests. Drafts are made by
 * sending events through the real reducer, so their dependent figures arise as they do in the
 * editor. A test usually starts from `opened` and passes further events to `after`, which applies
 * them in order.
 */
import { SALE_FORM } from '../../rules/offerSides';
import type { OfferCourses, OfferForm, P2PPaymentMethod } from '../../state/offerRecords';
import { type AmountField, type Draft, emptyDraft } from './draft';
import { type DraftEvent, draftReducer } from './draftReducer';
import type { Lists } from './fills';

/**
 * One method id is a text and the other a number, so tests that use both cover both forms.
 */
export const debitCard = { payt_id: 21, payt_type_name: 'Debit card', payt_method: '2' };
export const bank = { payt_id: 31, payt_type_name: 'Northern Bank', payt_method: 3 };

const methods: P2PPaymentMethod[] = [
  { id: '2', name: 'Bank cards', types: [debitCard] },
  { id: 3, name: 'Bank transfer', types: [bank] },
];

/**
 * The least amount of 0.1 explains the floors in the tests: 8 at a rate of 80, 10 at 100.
 */
export const lists: Lists = {
  minAmount: 0.1,
  fiats: ['RUB', 'USD'],
  countries: [{ cou_id: 5, cou_name: 'US', country_name: 'United States' }],
  methods,
};

/**
 * Holds raw values that `draftOfOffer` must convert: country 5 becomes "US", 1800 seconds become
 * 30 minutes and 86,400 become 1440.
 */
export const ownOffer: OfferForm = {
  cryptoCurrency: 'LTC',
  currency: 'USD',
  country: 5,
  paymentMethods: [{ mathodId: 3, typeId: 31, name: 'Northern Bank' }],
  course: 80,
  count: '10',
  minLimit: '10.009',
  maxLimit: 160,
  dayLimit: '500.50',
  termsTransaction: 'No third parties',
  reactionTime: '1800',
  dealTime: 86_400,
  isUnlimited: false,
  isNotifyFavorites: false,
  isHidden: true,
};

/**
 * Flattening lets pairs from `entered` stand among single events.
 */
export const after = (draft: Draft, ...events: (DraftEvent | DraftEvent[])[]): Draft =>
  events.flat().reduce(draftReducer, draft);

export const typed = (field: AmountField, text: string): DraftEvent => ({ kind: 'amountTyped', field, text });
export const left = (field: AmountField): DraftEvent => ({ kind: 'editingEnded', field });
/**
 * Both events are needed to see a cut or a rounding on leaving; `left` alone does nothing to a
 * field that was not typed in.
 */
export const entered = (field: AmountField, text: string) => [typed(field, text), left(field)];
export const fiatPicked = (fiat: string): DraftEvent => ({ kind: 'fiatPicked', fiat });

export const listsArrived = (coin: string, changes?: Partial<Lists>): DraftEvent => ({
  kind: 'listsArrived',
  coin,
  lists: { ...lists, ...changes },
});

export const coursesArrived = (coin: string, fiat: string, courses: Partial<OfferCourses>): DraftEvent => ({
  kind: 'coursesArrived',
  coin,
  fiat,
  courses,
});

/** A new offer whose lists and market rate have come. */
export const opened = (coin = 'LTC', fiat = 'USD', rate = '80', type = SALE_FORM): Draft =>
  after(
    emptyDraft(type, coin, fiat),
    listsArrived(coin),
    coursesArrived(coin, fiat, { p2pPriceMin: rate, p2pPriceMax: rate }),
  );
