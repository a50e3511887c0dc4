// What an author does with their offers.
import type { Call } from '../../frame/call';
import { hour, timeText } from '../../frame/clock';
import { Decimal } from '../../frame/decimal';
import { accountState, type Endpoint, type SandboxModule } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { playLater } from '../deals/counterparts';
import { notify } from '../notices';
import { paymentFilter } from '../p2pFilters';
import { residentAt } from '../traders';
import { userListsOf } from '../userLists';
import { fieldRefusal, readAmount, readCoin, readTerms, requireNoMoratorium, requireTrading } from './form';
import { limitsOf, statusOf, takenOf } from './limits';
import {
  addOffer,
  isSale,
  type Offer,
  offersBy,
  offersOf,
  type OfferTerms,
  publishOffer,
  setLife,
  setStatus,
  statuses,
} from './record';
import { offerPage } from './replies';
import { obstacleTo, takeOffer } from './takeOffer';

const pageSize = 10;
const coolDownSeconds = hour;
const newOfferNotice = 500;

/** Until when the user may make no new ZOR offer, by fiat code and type. */
const coolDownsOf = accountState(() => new Map<string, number>());

/**
 * Cancelling, creating and asking must all build the key here, or they would miss each other. A
 * dollar sale gives `USD 2`; a request without a type gives `USD undefined`, which no offer
 * stores.
 */
const coolDownKey = ({ fiat, type }: { fiat: string; type: number | undefined }) => `${fiat} ${type}`;

const requireCooledDown = ({ sandbox, user, say }: Call, key: string) => {
  // Without an entry the time is 0, long past, and counts as no wait. Entries are not removed when
  // their hour is over; they simply stop mattering.
  const seconds = sandbox.clock.secondsUntil(coolDownsOf(user()).get(key) ?? 0);
  if (seconds === 0) return;
  // The wait is read out of the text, which may hold no other digit.
  const wait = `<strong>${timeText(seconds * 1000).slice(-8)}</strong>`;
  throw refusal(say(`Such an offer can be made again in ${wait}`, `Такое объявление можно создать через ${wait}`));
};

/** One that can still be changed. */
const requireOwnOffer = ({ sandbox, fields, user, say }: Call): Offer => {
  const asker = user();
  const offer = offersOf(sandbox).get(fields.integer('offerId'));
  // An unknown id and somebody else's offer get the same answer, so a user cannot learn from it
  // which ids exist.
  if (offer?.author !== asker) throw refusal(say('The offer was not found', 'Объявление не найдено'));
  // Asks statusOf and not the stored status, because a sold-out offer is only worked out to be
  // executed and may still be stored as active.
  if ([statuses.cancelled, statuses.executed].some((status) => status === statusOf(sandbox, offer)))
    throw refusal(say('The offer has ended', 'Объявление завершено'));
  return offer;
};

/** A sale needs the coins. A change that does not raise the total passes, since coins in deals have left the balance. */
const requireCoins = (call: Call, terms: OfferTerms, before?: Offer) => {
  const { total, coin } = terms;
  // An offer that was unlimited before has no earlier total to compare with, so giving it one is
  // checked like a raise.
  if (!isSale(terms) || !total || before?.total?.gte(total)) return;
  // Coins in deals already count towards the total. Raising it from 6 to 8 with 5 coins taken
  // needs 8 - 5 = 3 in the balance, not 8.
  const needed = Decimal.max(0, total.minus(before ? takenOf(before) : 0));
  if (!call.sandbox.ledger.canSpend(call.user(), coin, needed))
    throw fieldRefusal(call, 'maxLimitSum', [`Not enough ${coin}`, `Недостаточно ${coin}`]);
};

const tellFollowers = (sandbox: Sandbox, { id, author }: Offer) => {
  // Favourites are kept with the follower, not with the author, so every account has to be
  // searched.
  for (const follower of sandbox.accounts.all.filter((it) => userListsOf(it).favorites.includes(author))) {
    notify(sandbox, follower, {
      type: newOfferNotice,
      body: `${author.name}, one of your featured users, has a new offer`,
      russianBody: `У ${author.name} из вашего избранного новое объявление`,
      data: { offer: id, name: author.name },
    });
  }
};

/** So that one person alone also meets the author's side of a deal. */
const letResidentTake = (sandbox: Sandbox, offer: Offer) =>
  playLater(sandbox, 6, () => {
    const taker = residentAt(sandbox, 0);
    // Limits and obstacles are worked out when the resident's turn comes, since the offer may have
    // been changed, stopped or taken by then. An obstacle just means that no deal follows.
    const { least } = limitsOf(sandbox, offer);
    if (!obstacleTo(sandbox, offer, taker, least)) takeOffer(sandbox, offer, taker, least);
  });

/**
 * Builds an endpoint that moves the user's offers of one coin from some statuses to another. It
 * compares statuses as worked out now, so offers that ran out by themselves are found too; offers
 * in other statuses stay as they are.
 */
const switchAll =
  (from: number[], to: number): Endpoint =>
  (call) => {
    const { sandbox } = call;
    const coin = readCoin(call, 'ccy');
    requireNoMoratorium(call);
    for (const offer of offersBy(sandbox, call.user()))
      if (offer.coin === coin && from.includes(statusOf(sandbox, offer))) setStatus(sandbox, offer, to);
    return success();
  };

export const ownOffers = {
  endpoints: {
    'GET /v2/mobile/offer/my-offer-list': (call) => {
      const { sandbox, fields } = call;
      const coin = readCoin(call);
      const paysSo = paymentFilter(call);
      const has = (name: string, value: number) => ['', String(value)].includes(fields.text(name));
      const isWanted = (offer: Offer) =>
        offer.coin === coin &&
        has('offerId', offer.id) &&
        has('type', offer.type) &&
        has('status', statusOf(sandbox, offer)) &&
        paysSo(offer.ways);
      return offerPage(call, offersBy(sandbox, call.user()).filter(isWanted), pageSize);
    },

    'GET /v2/mobile/offer/can-create': (call) => {
      // Asks only about the cool-down. No coin is read, although creating applies that rule to ZOR
      // alone.
      requireCooledDown(call, coolDownKey({ fiat: call.fields.text('currency'), type: call.fields.integer('type') }));
      return success();
    },

    'POST /v2/mobile/offer/create': (call) => {
      const { sandbox } = call;
      const author = call.user();
      // Everything that can refuse stands before addOffer, so a refused form leaves no offer
      // behind and sends no notices.
      const terms = readTerms(call);
      requireTrading(call, terms.coin);
      if (terms.coin === 'ZOR') requireCooledDown(call, coolDownKey(terms));
      requireCoins(call, terms);
      const offer = addOffer(sandbox, author, terms);
      setLife(sandbox, offer);
      if (offer.notifiesFavorites) tellFollowers(sandbox, offer);
      // A hidden offer is spared, since a resident would not have come across it in the list.
      if (!offer.isHidden) letResidentTake(sandbox, offer);
      return success({ created_offer_id: offer.id });
    },

    'POST /v2/mobile/offer/change': (call) => {
      const offer = requireOwnOffer(call);
      const terms = readTerms(call);
      requireTrading(call, offer.coin);
      // Deals already made are counted against the total as plain amounts, which would make no
      // sense in another coin.
      if (terms.coin !== offer.coin || terms.type !== offer.type)
        throw refusal({
          info: call.say('The <b>coin and side</b> cannot change', '<b>Монету и тип</b> менять нельзя'),
        });
      // Must come before the terms are copied: it compares the new total with the old one, which
      // Object.assign overwrites in the same object. The copy then also makes a stopped offer
      // active.
      requireCoins(call, terms, offer);
      setStatus(call.sandbox, Object.assign(offer, terms), statuses.active);
      return success();
    },

    'POST /v2/mobile/offer/changeStatus': (call) => {
      const offer = requireOwnOffer(call);
      const status = call.fields.integer('status');
      requireNoMoratorium(call);
      if (status !== statuses.cancelled && status !== statuses.active && status !== statuses.stopped)
        throw refusal(call.say('The offer cannot take this status', 'Объявление нельзя перевести в этот статус'));
      // Only cancelling starts the hour, not stopping, and only once the status has been accepted.
      // Cancelling a dollar sale bars new ZOR sales in dollars, while those in euros stay open.
      if (status === statuses.cancelled && offer.coin === 'ZOR')
        coolDownsOf(offer.author).set(coolDownKey(offer), call.sandbox.clock.in(coolDownSeconds));
      setStatus(call.sandbox, offer, status);
      return success();
    },

    'POST /v2/mobile/offer/changePrice': (call) => {
      const offer = requireOwnOffer(call);
      offer.price = readAmount(call, 'price');
      publishOffer(call.sandbox, offer);
      return success();
    },

    'POST /v2/mobile/offer/update-timer': (call) => {
      const offer = requireOwnOffer(call);
      requireNoMoratorium(call);
      // An offer that merely ran out is active again through this alone, since its stored status
      // was active all along. One that its author stopped stays stopped.
      setLife(call.sandbox, offer);
      publishOffer(call.sandbox, offer);
      return success();
    },

    'GET /v2/mobile/offer/all-start': switchAll([statuses.stopped, statuses.autoStopped], statuses.active),
    'GET /v2/mobile/offer/all-stop': switchAll([statuses.active, statuses.autoStopped], statuses.stopped),
  },

  // Shows the status as worked out now, not as stored. An unlimited offer has no `left`.
  account: (account, sandbox) => ({
    /** Newest first. */
    offers: offersBy(sandbox, account).map((offer) => ({
      id: offer.id,
      status: statusOf(sandbox, offer),
      coin: offer.coin,
      price: offer.price.toFixed(),
      left: limitsOf(sandbox, offer).left?.toFixed(),
    })),
  }),
} satisfies SandboxModule;
