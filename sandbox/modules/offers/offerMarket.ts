// The offers as everybody sees them, and the deals that are opened on them.
import type { Call } from '../../frame/call';
import { Decimal } from '../../frame/decimal';
import type { SandboxModule } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { dealEventsOf } from '../deals/record';
import { leastOfferAmount } from '../fees';
import { paymentFilter } from '../p2pFilters';
import { pricesOf } from '../prices';
import { readBankDetails } from '../requisites';
import { isOnline, operationsOf, ratingOf } from '../traders';
import { userListsOf } from '../userLists';
import { readAmount, readCoin, readFiat, readType, requireTrading } from './form';
import { isOpenToDeals, isSuspicious, limitsOf, markupOf } from './limits';
import { isSale, type Offer, offersOf, offerTypes, publishOffer } from './record';
import { asOffer, offerPage } from './replies';
import { seedOffers } from './seedOffers';
import { obstacleTo, takeOffer } from './takeOffer';

const pageSize = 20;
/**
 * The sortType that asks for reputation; with another value, or none, the order by price stands.
 */
const byReputation = 2;

/**
 * isOpenToDeals works the status out at the moment of asking, so an offer that has run out or sold
 * out is missing here even while its stored status is still active.
 */
const listedOffers = (sandbox: Sandbox, coin: string, type: number) =>
  [...offersOf(sandbox).values()].filter(
    (offer) => offer.coin === coin && offer.type === type && !offer.isHidden && isOpenToDeals(sandbox, offer),
  );

/**
 * Reads the request once and returns the test for single offers, so a sum that readAmount refuses
 * ends the call before an offer is tested.
 */
const listFilter = (call: Call) => {
  const { sandbox, fields } = call;
  const asker = call.userOrGuest();
  const sum = fields.text('count') ? readAmount(call, 'count') : undefined;
  const paysSo = paymentFilter(call);
  // An empty field filters nothing; otherwise the texts must be equal.
  const has = (name: string, value: string | number) => ['', String(value)].includes(fields.text(name));
  // Both bounds are inclusive, and without an upper bound any sum from the least on fits. With a
  // greatest sum of 30, a wish for 30 passes and one for 30.5 does not.
  const takes = (offer: Offer, wanted: Decimal) => {
    const { least, most } = limitsOf(sandbox, offer);
    return wanted.gte(least) && !most?.lt(wanted);
  };
  // The name matches on any part of it in either case, and an empty wish is part of every name. A
  // guest who asks for favourites gets nothing. Suspicious prices are left out only on an explicit
  // `0`.
  return (offer: Offer) =>
    has('country', offer.country) &&
    has('currency', offer.fiat) &&
    paysSo(offer.ways) &&
    offer.author.name.toLowerCase().includes(fields.text('username').trim().toLowerCase()) &&
    (!sum || takes(offer, sum)) &&
    (!fields.flag('needOnlyOnline') || isOnline(sandbox, offer.author)) &&
    (!fields.flag('favorite') || (!!asker && userListsOf(asker).favorites.includes(offer.author))) &&
    (fields.text('isSuspicious') !== '0' || !isSuspicious(sandbox, offer));
};

/** The best price for whoever takes the offer comes first, or else the best reputation. */
const inOrder = ({ sandbox, fields }: Call, offers: Offer[]) => {
  // The sign turns both sides into lowest first. Sales at 1.05 and 1.10 of the market put 1.05
  // first; purchases at 0.95 and 0.90 cost -0.95 and -0.90, so the buyer who pays 0.95 leads.
  const ranked = offers.map((offer) => ({
    offer,
    cost: markupOf(sandbox, offer) * (isSale(offer) ? 1 : -1),
    percent: ratingOf(offer.author).percent,
    operations: operationsOf(offer.author),
  }));
  // This sort always runs first. Sorting is stable, so offers with the same percentage and number
  // of operations stay in order of price after the second sort.
  ranked.sort((a, b) => a.cost - b.cost);
  if (fields.integer('sortType') === byReputation)
    ranked.sort((a, b) => b.percent - a.percent || b.operations - a.operations);
  return ranked.map(({ offer }) => offer);
};

/**
 * Finds an offer whatever its status, and hidden ones too, unlike the list. Callers that open a
 * deal must check for obstacles themselves.
 */
const requireAnyOffer = ({ sandbox, fields, say }: Call, field: string): Offer => {
  const offer = offersOf(sandbox).get(fields.integer(field));
  if (!offer) throw refusal(say('The offer was not found', 'Объявление не найдено'));
  return offer;
};

export const offerMarket = {
  seed(sandbox) {
    seedOffers(sandbox);
    // Keeps the offer's own set of deals in step with the deals module. takenOf, and through it
    // the limits and the status, count from that set.
    dealEventsOf(sandbox).on('change', (deal) => {
      const offer = offersOf(sandbox).get(deal.offerId);
      if (!offer) return;
      // A deal reports each of its changes, and adding it to the set again does not count it
      // twice. Publishing is needed even then, since a cancelled deal gives its coins back to the
      // offer.
      offer.deals.add(deal);
      publishOffer(sandbox, offer);
    });
  },

  endpoints: {
    'GET /v2/mobile/offer/offer-list': (call) => {
      const offers = listedOffers(call.sandbox, readCoin(call), readType(call)).filter(listFilter(call));
      return offerPage(call, inOrder(call, offers), pageSize);
    },

    'GET /v2/mobile/offer/offer': (call) => success({ offer: asOffer(call, requireAnyOffer(call, 'id')) }),

    'GET /v2/mobile/offer/course': (call) => {
      const { sandbox } = call;
      const [coin, fiat] = [readCoin(call), readFiat(call)];
      const best = (type: number, pick: (...prices: Decimal[]) => Decimal) => {
        // Suspicious prices are left out, so that one offer far from the market cannot set the
        // best price. With no offer left the answer is null, as there is nothing to take a maximum
        // or minimum of.
        const offers = listedOffers(sandbox, coin, type).filter((it) => it.fiat === fiat && !isSuspicious(sandbox, it));
        return offers.length > 0 ? pick(...offers.map(({ price }) => price)) : null;
      };
      // Both are the best for a taker: the most that a purchase offer pays, and the least that a
      // sale offer asks.
      return success({
        clubPrice: pricesOf(sandbox, coin)[fiat],
        p2pPriceMax: best(offerTypes.purchase, (...prices) => Decimal.max(...prices)),
        p2pPriceMin: best(offerTypes.sale, (...prices) => Decimal.min(...prices)),
      });
    },

    'GET /v2/mobile/offer/min-max-sum': (call) => success({ min: leastOfferAmount(readCoin(call)) }),

    'POST /v2/mobile/order/create': (call) => {
      const { sandbox, fields, say } = call;
      const taker = call.user();
      const offer = requireAnyOffer(call, 'offerId');
      // A missing sum becomes 0 and is left to obstacleTo to judge, like any other sum.
      const sum = fields.amount('sum') ?? new Decimal(0);
      const way = offer.ways.find(({ id }) => id === fields.integer('paymentType'));
      requireTrading(call, offer.coin);
      const obstacle = obstacleTo(sandbox, offer, taker, sum);
      if (obstacle) throw refusal(`<span style="color:#FF0000">${say(...obstacle)}</span>`);
      // Looked at only after the obstacles, so a taker who meets both hears of the obstacle first.
      if (!way || fields.integer('offerType') !== offer.type)
        throw refusal(say('The offer has no such way to pay', 'В объявлении нет такого способа оплаты'));
      // On a purchase offer the taker is the seller and must say where the money goes. The details
      // are read before takeOffer, so a refusal there leaves no deal behind.
      const bankDetails = isSale(offer) ? undefined : readBankDetails(call);
      return success({ order: { id: takeOffer(sandbox, offer, taker, sum, { way, bankDetails }).id } });
    },
  },
} satisfies SandboxModule;
