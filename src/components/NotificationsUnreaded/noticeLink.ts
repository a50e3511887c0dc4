import { toId } from '@/core/helpers/toId';
import type { NotificationRecord } from '@/store/notificationsUnreaded/records';

export type NoticeLink =
  | { route: 'TradeOfferDetail' | 'MyOfferDetail'; params: { offerId: number } }
  | { route: 'DealDetail'; params: { dealId: number } }
  | { route: 'AlienProfile'; params: { id: number } };

const WITHOUT_LINK = 80;
const OFFER_OF_ANOTHER_USER = 500;

/** The screen of what a notice is about, if it has one. */
export function noticeLink({ type, data }: Pick<NotificationRecord, 'type' | 'data'>): NoticeLink | undefined {
  if (Number(type) === WITHOUT_LINK || !data || Array.isArray(data)) return undefined;

  const offerId = toId(data.offer) || toId(data.offer_id);
  const isForeign = Number(type) === OFFER_OF_ANOTHER_USER && Boolean(data.name);
  if (offerId) return { route: isForeign ? 'TradeOfferDetail' : 'MyOfferDetail', params: { offerId } };

  const dealId = toId(data.order);
  if (dealId) return { route: 'DealDetail', params: { dealId } };

  const id = toId(data.sender?.id);
  return id ? { route: 'AlienProfile', params: { id } } : undefined;
}
