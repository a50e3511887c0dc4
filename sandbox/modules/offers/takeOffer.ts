/*
 * Tells whether a user can open a deal on an offer for a given sum, and opens it. `takeOffer`
 * checks nothing itself, so a caller has to ask `obstacleTo` first and go on only if it returns
 * undefined. Both count the coins with `dealCoins`, so the amount that was checked is the amount
 * dealt as long as the limits stay the same in between.
 */
import type { Account } from '../../frame/accounts';
import type { Words } from '../../frame/call';
import { Decimal } from '../../frame/decimal';
import type { Sandbox } from '../../frame/sandbox';
import { openDeal } from '../deals/course';
import { bankDetailsOf } from '../deals/madeUpDeals';
import type { Deal } from '../deals/record';
import { notify } from '../notices';
import type { PaymentWay } from '../p2pFilters';
import type { BankDetails } from '../requisites';
import { coinsFor, isOpenToDeals, limitsOf } from './limits';
import { isSale, type Offer } from './record';

const dealOpenedNotice = 20;

/** A sum that was rounded up never takes more coins than there are. */
const dealCoins = (sandbox: Sandbox, offer: Offer, sum: Decimal) =>
  Decimal.min(coinsFor(offer, sum), limitsOf(sandbox, offer).mostCoins ?? Infinity);

/** Why a user cannot open a deal for this sum now, if there is a reason. */
export const obstacleTo = (sandbox: Sandbox, offer: Offer, taker: Account, sum: Decimal): Words | undefined => {
  const { least, most } = limitsOf(sandbox, offer);
  const coins = dealCoins(sandbox, offer, sum);
  const shown = (bound: Decimal) => `${bound.toFixed()} ${offer.fiat}`;
  // The first reason that holds is the one told, so authors hear that the offer is their own even
  // when it is not active.
  if (taker === offer.author) return ['This is your own offer', 'Это ваше собственное объявление'];
  if (!isOpenToDeals(sandbox, offer)) return ['The offer is not active', 'Объявление не активно'];
  // Both bounds are inclusive: a sum equal to `least` or to `most` passes. Without `most` the next
  // comparison yields undefined, and no upper bound applies.
  if (sum.lt(least)) return [`The smallest deal is ${shown(least)}`, `Минимальная сделка: ${shown(least)}`];
  if (most?.lt(sum)) return [`The largest deal is ${shown(most)}`, `Максимальная сделка: ${shown(most)}`];
  if (coins.isZero()) return ['The amount is too small', 'Сумма слишком мала'];
  // On a purchase offer the taker is the seller and must have the coins. On a sale they are the
  // author's, so the taker's balance does not matter.
  if (!isSale(offer) && !sandbox.ledger.canSpend(taker, offer.coin, coins))
    return [`Not enough ${offer.coin}`, `Недостаточно ${offer.coin}`];
  return undefined;
};

type Choices = { way?: PaymentWay; bankDetails?: BankDetails };

/** For a sum that has no obstacle. Without choices the taker takes the first way to pay and their first requisite. */
export const takeOffer = (
  sandbox: Sandbox,
  offer: Offer,
  taker: Account,
  sum: Decimal,
  choices: Choices = {},
): Deal => {
  const { id: offerId, author, coin, fiat, price, rules, reactionSeconds, paymentSeconds } = offer;
  // The cast relies on the offer having at least one way to pay. The bank details are used just
  // when the taker sells; for a sale offer they stay out of the terms.
  const { way = offer.ways[0] as PaymentWay, bankDetails = bankDetailsOf({ seller: taker }) } = choices;
  // The taker is the opener in both cases; the offer's type decides on which side.
  const sides = isSale(offer)
    ? { buyer: taker, seller: author, opener: 'buyer' as const }
    : { buyer: author, seller: taker, opener: 'seller' as const, bankDetails };
  // If the sum comes to 1.2346 coins and `mostCoins` is 1.2345, the deal is for 1.2345, while
  // `sum` stays as asked.
  const amount = dealCoins(sandbox, offer, sum);
  const terms = { ...sides, offerId, coin, fiat, price, sum, amount, way, rules, reactionSeconds, paymentSeconds };
  const deal = openDeal(sandbox, terms);
  notify(sandbox, author, {
    type: dealOpenedNotice,
    body: `${taker.name} has opened a deal with you`,
    russianBody: `${taker.name} открывает с вами сделку`,
    data: { order: deal.id },
  });
  return deal;
};
