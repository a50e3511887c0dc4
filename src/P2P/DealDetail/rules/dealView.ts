import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { toFlag } from '@/core/helpers/toFlag';

import { partyName, rolesInDeal } from '../../rules/dealRoles';
import { dealStatuses } from '../../rules/dealStatus';
import type { DealRecord } from '../../state/deals/dealRecords';

const BANK_TRANSFER = 3;

/** The record may leave a party out. */
function partyOf({ users }: DealRecord, id: number) {
  const user = users[id];
  return {
    id,
    name: partyName(id, user),
    online: !!user?.online,
    amount_operations: user?.amount_operations ?? 0,
    rating: user?.rating,
    hasCanceledDeals: Number(user?.canceled_orders_count) > 0,
  };
}

/** A deal as one of its parties sees it. Undefined for anybody else. */
export function dealView(dealId: number, record: DealRecord, viewerId: number | null) {
  const { order, users } = record;
  const roles = rolesInDeal(order, viewerId);
  if (!roles) return undefined;

  const { iBuyer } = roles;
  const paymentType = order.payment_method?.type;
  return {
    dealId,
    order,
    users,
    iBuyer,
    buyer: partyOf(record, roles.bayerUserId),
    seller: partyOf(record, roles.sellerUserId),
    amount: trimSeparator(order.ccy_sum, countDigitsForCcy(order.crypto_cur)),
    paymentMethod: paymentType?.payt_method,
    paymentName: paymentType?.payt_type_name ?? '',
    hasReviewed: toFlag(iBuyer ? order.buyer_review : order.seller_review),
    mustPayByBank:
      iBuyer && order.status === dealStatuses.AWAITING_PAYMENT && Number(paymentType?.payt_method) === BANK_TRANSFER,
  };
}

export type DealView = NonNullable<ReturnType<typeof dealView>>;
export type DealParty = DealView['buyer'];
