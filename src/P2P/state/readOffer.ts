import type { Numeric } from '@/core/decimal';
import { toFlag } from '@/core/helpers/toFlag';
import { toRecords } from '@/core/helpers/toList';

import { partyName } from '../rules/dealRoles';
import type { OfferStatus, OfferType, P2POffer, P2PPaymentMethod, P2PPaymentType } from './offerRecords';

const toCount = (value: unknown) => Number(value) || 0;

/** By their places, since a range without its lower end comes as an object that has only the upper one. */
const toRange = (sent: [Numeric, Numeric] | null): [Numeric, Numeric] => [sent?.[0], sent?.[1]];

const toMethods = (sent: P2POffer['payment_types'] | null) =>
  Object.fromEntries(
    Object.entries(sent ?? {}).map(([key, method]): [string, P2PPaymentMethod] => [
      key,
      { ...method, types: toRecords<P2PPaymentType>(method?.types) ?? [] },
    ]),
  );

/** Gives an offer of the service its one form: numbers and flags may come as texts, and null stands for nothing. */
export const readOffer = (sent: P2POffer): P2POffer => ({
  ...sent,
  id: Number(sent.id),
  type: Number(sent.type) as OfferType,
  status: Number(sent.status) as OfferStatus,
  status_name: sent.status_name ?? '',
  currency: sent.currency ?? '',
  country: toCount(sent.country),
  user_id: Number(sent.user_id),
  user: {
    ...sent.user,
    name: partyName(Number(sent.user_id), sent.user),
    online: toFlag(sent.user?.online),
    canceled_orders_count: toCount(sent.user?.canceled_orders_count),
  },
  canceled_orders_count: toCount(sent.canceled_orders_count),
  is_suspicious: toFlag(sent.is_suspicious),
  is_hidden: toFlag(sent.is_hidden),
  send_favorite: toFlag(sent.send_favorite),
  limit: toFlag(sent.limit),
  limit_order_sum: toRange(sent.limit_order_sum),
  limit_ccy: toRange(sent.limit_ccy),
  limit_data: sent.limit_data ?? {},
  payment_types: toMethods(sent.payment_types),
  rules: sent.rules ?? '',
});
