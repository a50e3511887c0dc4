// What follows from an offer's terms, its deals, its author's balance and the market.
import { day } from '../../frame/clock';
import { coins } from '../../frame/coins';
import { Decimal } from '../../frame/decimal';
import type { Sandbox } from '../../frame/sandbox';
import { isCancelled } from '../deals/record';
import { pricesOf } from '../prices';
import { hasRunOut, isSale, type Offer, type OfferTerms, statuses } from './record';

const usualDeviation = 0.15;

type Quote = Pick<OfferTerms, 'coin' | 'fiat' | 'price'>;

// There the sum is a round one, and the coins are whatever it comes to.
const isLedBySum = ({ coin, fiat }: Quote) => coin === 'ZIZ' && fiat === 'RUB';

const coinDecimals = (quote: Quote) => (isLedBySum(quote) ? 8 : coins[quote.coin].decimals);

export const coinsFor = (quote: Quote, sum: Decimal): Decimal => sum.div(quote.price).dp(coinDecimals(quote));

export const worthOf = (quote: Quote, coins: Decimal): Decimal =>
  coins.times(quote.price).dp(2, isLedBySum(quote) ? Decimal.ROUND_HALF_UP : Decimal.ROUND_DOWN);

const leastOf = (...bounds: (Decimal | undefined)[]) => {
  const set = bounds.filter((bound) => bound !== undefined);
  return set.length > 0 ? Decimal.min(...set) : undefined;
};

const countingDeals = (offer: Offer) => [...offer.deals].filter((deal) => !isCancelled(deal));

/** The coins of its running and completed deals. */
export const takenOf = (offer: Offer): Decimal => Decimal.sum(0, ...countingDeals(offer).map((deal) => deal.amount));

const leftOf = (offer: Offer) => offer.total && Decimal.max(0, offer.total.minus(takenOf(offer)));

/** What is absent has no bound. */
export const limitsOf = ({ clock, ledger }: Sandbox, offer: Offer) => {
  const left = leftOf(offer);
  const balance = isSale(offer) ? new Decimal(ledger.balance(offer.author, offer.coin).available) : undefined;
  const mostCoins = leastOf(left, balance);
  const today = countingDeals(offer).filter((deal) => deal.openedAt > clock.in(-day));
  const dayLeft = offer.daySum && Decimal.max(0, offer.daySum.minus(Decimal.sum(0, ...today.map((deal) => deal.sum))));
  // The rest of an offer may be taken though it is less than the author's minimum.
  const least = left ? Decimal.min(offer.minSum, worthOf(offer, left)) : offer.minSum;
  const most = leastOf(offer.maxSum, dayLeft, mostCoins && worthOf(offer, mostCoins));
  return { left, dayLeft, least, most, mostCoins };
};

export const statusOf = (sandbox: Sandbox, offer: Offer): number => {
  if (offer.status !== statuses.active) return offer.status;
  const left = leftOf(offer);
  if (left && coinsFor(offer, worthOf(offer, left)).isZero()) return statuses.executed;
  return hasRunOut(sandbox, offer) ? statuses.autoStopped : statuses.active;
};

/** Whether some deal could be opened on it now. */
export const isOpenToDeals = (sandbox: Sandbox, offer: Offer): boolean => {
  const { least, most } = limitsOf(sandbox, offer);
  return statusOf(sandbox, offer) === statuses.active && !most?.lt(least);
};

/** The offer's price as a multiple of the market's, by which offers in different currencies compare. */
export const markupOf = (sandbox: Sandbox, { coin, fiat, price }: Quote): number =>
  price.toNumber() / (pricesOf(sandbox, coin)[fiat] ?? 1);

export const isSuspicious = (sandbox: Sandbox, offer: Offer): boolean =>
  Math.abs(markupOf(sandbox, offer) - 1) > usualDeviation;
