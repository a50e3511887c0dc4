/*
 * Turns stored offers into the shape that clients read. `asOffer` joins the terms that the author
 * set with figures worked out at the time of the call: the limits, the current status and the
 * author as a trader. `offerPage` cuts one page from a list and sends each offer on it through
 * `asOffer`.
 */
import type { Call, Words } from '../../frame/call';
import { timeText } from '../../frame/clock';
import { pageOf, success } from '../../frame/replies';
import { asMethods } from '../p2pFilters';
import { asTrader } from '../traders';
import { coinsFor, isSuspicious, limitsOf, statusOf, takenOf, worthOf } from './limits';
import { lifeSeconds, type Offer } from './record';

/**
 * The keys are the numbers of `statuses` in the record. A status that has no entry here is replied
 * with an empty name.
 */
const statusNames: Record<number, Words> = {
  0: ['Canceled', 'Отменено'],
  1: ['Active', 'Активно'],
  2: ['Stopped', 'Остановлено'],
  3: ['Auto-stop', 'Автостоп'],
  4: ['Executed', 'Исполнено'],
  21: ['Stopped by a moderator ', 'Остановлено модератором '],
};

/**
 * The status comes from `statusOf` and not from `offer.status`, which stays active after the
 * offer's life has ended.
 */
export const asOffer = (call: Call, offer: Offer) => {
  const { sandbox } = call;
  const { total, maxSum } = offer;
  const { left, dayLeft, least, most } = limitsOf(sandbox, offer);
  const status = statusOf(sandbox, offer);
  const user = asTrader(sandbox, offer.author);
  // Without an upper bound there is none in coins either, so both real maxima go out as null.
  const mostCoins = most ? coinsFor(offer, most) : null;
  return {
    id: offer.id,
    type: offer.type,
    status,
    status_name: call.say(...(statusNames[status] ?? ['', ''])),
    crypto_cur: offer.coin,
    currency: offer.fiat,
    country: offer.country,
    price: offer.price,
    user_id: offer.author.id,
    user,
    canceled_orders_count: user.canceled_orders_count,
    is_suspicious: isSuspicious(sandbox, offer),
    is_hidden: offer.isHidden,
    send_favorite: offer.notifiesFavorites,
    limit: !!total,
    // A limited offer tells its true upper bound only in `max_order_sum_real`.
    limit_order_sum: [least, (total ? maxSum : most) ?? null],
    limit_ccy: [coinsFor(offer, least), mostCoins],
    max_order_sum_real: most ?? null,
    max_crypto_sum_real: mostCoins,
    min_order_sum: offer.minSum,
    max_order_sum: maxSum ?? null,
    max_day_sum: offer.daySum ?? null,
    max_day_sum_real: dayLeft ?? null,
    all_order_sum: total ? worthOf(offer, total) : null,
    max_limit_sum: total ?? null,
    limit_data: { total: total ?? null, available: left ?? null, complete: takenOf(offer) },
    payment_types: Object.fromEntries(asMethods(call, offer.ways).map((method) => [method.id, method])),
    rules: offer.rules,
    reaction_time: offer.reactionSeconds,
    transaction_time: offer.paymentSeconds,
    update_time: timeText(offer.end ?? sandbox.clock.in(lifeSeconds)),
  };
};

/**
 * The page is cut before the conversion, so limits and traders are worked out just for the offers
 * that are sent.
 */
export const offerPage = (call: Call, offers: Offer[], size: number) => {
  const { list, lastPage } = pageOf(offers, call.fields.integer('page'), size);
  return success({ list: list.map((offer) => asOffer(call, offer)), max_page: lastPage });
};
