import type { NotificationRecord } from '@/store/notificationsUnreaded/records';

import { type NoticeLink, noticeLink } from './noticeLink';

test.each<[number, NotificationRecord['data'], NoticeLink | undefined]>([
  [500, { offer: '7', name: 'anna' }, { route: 'TradeOfferDetail', params: { offerId: 7 } }],
  [500, { offer: 7 }, { route: 'MyOfferDetail', params: { offerId: 7 } }],
  [1, { offer_id: 7, name: 'anna', order: 8 }, { route: 'MyOfferDetail', params: { offerId: 7 } }],
  [1, { offer: '', offer_id: '7', order: 8 }, { route: 'MyOfferDetail', params: { offerId: 7 } }],
  [1, { order: '8', sender: { id: 9 } }, { route: 'DealDetail', params: { dealId: 8 } }],
  [1, { sender: { id: '9' } }, { route: 'AlienProfile', params: { id: 9 } }],
  [80, { order: 8 }, undefined],
  [1, { order: '8/../1' }, undefined],
  [1, [], undefined],
  [1, null, undefined],
])('a notice of type %p about %j leads to %j', (type, data, link) => {
  expect(noticeLink({ type, data })).toEqual(link);
});
