import { partyName } from '../rules/dealRoles';
import type { OfferStatus, OfferType, P2POffer } from './offerRecords';

const toCount = (value: unknown) => Number(value) || 0;
const toFlag = (value: unknown) => toCount(value) !== 0;

/** Gives an offer of the service its one form: numbers and flags may come as texts, and null stands for nothing. */
export const readOffer = (sent: P2POffer): P2POffer => ({
  ...sent,
  id: Number(sent.id),
  type: Number(sent.type) as OfferType,
  status: Number(sent.status) as OfferStatus,
  status_name: sent.status_name ?? '',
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
  limit_order_sum: sent.limit_order_sum ?? [],
  limit_ccy: sent.limit_ccy ?? [],
  limit_data: sent.limit_data ?? {},
  payment_types: sent.payment_types ?? {},
  rules: sent.rules ?? '',
});
