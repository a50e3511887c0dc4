/*
 * Fills a sandbox with offers: a fixed list with known ids for a few accounts, then a crowd for
 * each coin but PZM, in both types. The accounts and deal 1 must exist before `seedOffers` runs.
 * The order of the list counts, because `offersBy` tells the newest first by reversing the order
 * of adding.
 */
import { hour, minute } from '../../frame/clock';
import { tickers } from '../../frame/coins';
import type { Sandbox } from '../../frame/sandbox';
import { requireDeal } from '../deals/record';
import { addCrowd, type Figures, madeUpTerms } from './madeUpOffers';
import { addOffer, offerTypes, requireOffer, setLife, statuses } from './record';

const { purchase } = offerTypes;
const firstCrowdId = 101;

/**
 * `life` is in seconds from now, and a negative one has ended already: offer 10, with -5 hours, is
 * stored as active but has run out.
 */
type Seed = [id: number, author: string, figures: Partial<Figures>, more?: { status?: number; life?: number }];

// Oldest first.
const seeds: Seed[] = [
  [14, 'anna', { fiat: 'KZT', country: 2, price: '39100', min: '5000', max: '200000' }, { status: statuses.cancelled }],
  [13, 'anna', { type: purchase, price: '79.5' }, { status: statuses.cancelled }],
  [12, 'anna', { price: '83.25', total: '2', max: '166.5' }, { status: statuses.executed }],
  [11, 'anna', { price: '84' }, { status: statuses.blocked }],
  [10, 'anna', { type: purchase, price: '78' }, { life: -5 * hour }],
  [9, 'anna', { price: '85.5' }, { status: statuses.stopped }],
  [8, 'anna', { price: '119.99' }],
  [7, 'anna', { price: '82.5', hidden: true }],
  [6, 'anna', { type: purchase, fiat: 'EUR', country: 4, price: '73.4', total: '', max: '', rules: '' }],
  [5, 'anna', { fiat: 'RUB', country: 1, price: '7512.35', min: '1000', max: '50000', dayLimit: '60000' }],
  [4, 'anna', { price: '84.1', paymentTypes: [21, 32, 91], cities: ['New York', 'Chicago'] }],
  [3, 'anna', { price: '83', max: '166' }],
  [1, 'anna', { type: purchase }, { life: 50 * minute }],
  [15, 'anna', { currency: 'ZOR', price: '6512.3456', total: '0.5', min: '50', max: '1000' }],
  [16, 'anna', { currency: 'BTC', price: '65100', total: '0.1', min: '50', max: '3000' }],
  [17, 'boris', { price: '81', hidden: true }],
  [2, 'boris', {}],
  [20, 'clara', {}],
  [21, 'clara', { type: purchase, total: '4', max: '320' }],
  [22, 'clara', { currency: 'ZIZ', fiat: 'RUB', country: 1, price: '1.1', total: '50000', min: '200', max: '20000' }],
  [23, 'clara', {}, { status: statuses.cancelled }],
];

export const seedOffers = (sandbox: Sandbox): void => {
  for (const [id, author, figures, { status = statuses.active, life } = {}] of seeds) {
    const offer = addOffer(sandbox, sandbox.accounts.require(`${author}@example.com`), madeUpTerms(figures), id);
    // The field is set directly because `setStatus` would also publish an update.
    offer.status = status;
    // An undefined `life` falls back to the 72 hours that `setLife` has as its default.
    setLife(sandbox, offer, life);
  }
  // Ties the two together from both sides: `Object.assign` returns the deal itself, so the offer
  // holds the same object that has just received its `offerId`.
  requireOffer(sandbox, 1).deals.add(Object.assign(requireDeal(sandbox, 1), { offerId: 1 }));

  // One counter serves all the crowds, so ids run on from coin to coin. It starts above the
  // highest fixed id, 23, as `addOffer` refuses an id that is taken.
  let id = firstCrowdId;
  // PZM has deals, but no offers any more.
  for (const coin of tickers.filter((ticker) => ticker !== 'PZM'))
    for (const type of Object.values(offerTypes)) addCrowd(sandbox, coin, type, coin === 'LTC' ? 56 : 6, () => id++);
};
