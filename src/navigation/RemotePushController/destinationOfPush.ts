/*
 * Turns the untyped data of a push into a destination for the navigation. The type field picks the
 * case, toId and toText read the fields that it needs, and small builders make the route, or give
 * undefined when a needed id is absent.
 */
import { isRecord } from '@/core/api/answer';
import { toId } from '@/core/helpers/toId';
import { toText } from '@/core/helpers/toText';

import type { Destination } from '../destinations';

const deal = (dealId?: number): Destination | undefined =>
  dealId === undefined ? undefined : { route: 'DealDetail', params: { dealId } };

const offer = (route: 'TradeOfferDetail' | 'MyOfferDetail', offerId?: number): Destination | undefined =>
  offerId === undefined ? undefined : { route, params: { offerId } };

/**
 * 'btc' opens the detail of 'BTC'; an empty currency opens the wallet in general.
 */
const wallet = (currency: string): Destination =>
  currency
    ? { route: 'WalletDetail', params: { deepLink: 'true' }, currency: currency.toUpperCase() }
    : { route: 'Wallet' };

/** What a tap on a push opens: nothing for an unknown type or an id that is not made of digits. */
export function destinationOfPush(data: unknown): Destination | undefined {
  if (!isRecord(data)) return undefined;
  switch (data.type) {
    case 'TRANSACTION_INPUT':
    case 'TRANSACTION_OUTPUT':
    case 'NOTIFICATION_CAHSBACK':
      return wallet(toText(data.CCY));
    case 'P2P_ORDER_CREATE':
      // orderId is only the fallback, for when id gives undefined.
      return deal(toId(data.id) ?? toId(data.orderId));
    case 'P2P_ORDER_CHANGE_STATUS':
    case 'P2P_PAYMENT_TIMER_HAS_EXPIRED_ORDER':
    case 'REVIEW_ORDER_ADD':
    case 'CHAT_ADD_MESSAGE':
      return deal(toId(data.orderId));
    case 'OFFER_CREATE_FOR_FAVORITE':
      return offer('TradeOfferDetail', toId(data.id));
    case 'P2P_OFFER_ATTENTION_OLD':
      return offer('MyOfferDetail', toId(data.offerId));
    case 'NEWS_BROADCAST':
      // Unlike a missing id, a missing text does not stop the tap: the news opens with empty
      // strings.
      return { route: 'News', params: { title: toText(data.title), text: toText(data.fullText) } };
    default:
      return undefined;
  }
}
