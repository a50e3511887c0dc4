/*
 * Pins down which screen a push opens and which pushes open none. The first table pairs payloads
 * with their destination; the second holds payloads that must give undefined, some of them no
 * record at all.
 */
import { destinationOfPush } from './destinationOfPush';

// An id may come as text or as a number. P2P_ORDER_CREATE prefers id, so 58 wins over 57, while
// CHAT_ADD_MESSAGE reads orderId 57 and ignores id 3.
test.each([
  [
    { type: 'TRANSACTION_INPUT', CCY: 'btc' },
    { route: 'WalletDetail', params: { deepLink: 'true' }, currency: 'BTC' },
  ],
  [{ type: 'NOTIFICATION_CAHSBACK' }, { route: 'Wallet' }],
  [
    { type: 'CHAT_ADD_MESSAGE', orderId: '57', id: '3' },
    { route: 'DealDetail', params: { dealId: 57 } },
  ],
  [
    { type: 'P2P_ORDER_CREATE', orderId: '57', id: '58' },
    { route: 'DealDetail', params: { dealId: 58 } },
  ],
  [
    { type: 'P2P_ORDER_CREATE', orderId: 57 },
    { route: 'DealDetail', params: { dealId: 57 } },
  ],
  [
    { type: 'OFFER_CREATE_FOR_FAVORITE', id: '9' },
    { route: 'TradeOfferDetail', params: { offerId: 9 } },
  ],
  [
    { type: 'P2P_OFFER_ATTENTION_OLD', offerId: '9' },
    { route: 'MyOfferDetail', params: { offerId: 9 } },
  ],
  [
    { type: 'NEWS_BROADCAST', title: 'Hello', fullText: 'All' },
    { route: 'News', params: { title: 'Hello', text: 'All' } },
  ],
  [
    { type: 'NEWS_BROADCAST', title: { bold: true } },
    { route: 'News', params: { title: '', text: '' } },
  ],
])('%j opens %j', (data, destination) => {
  expect(destinationOfPush(data)).toEqual(destination);
});

// '../5' and '1e3' are refused because an id may hold digits only.
test.each([
  undefined,
  null,
  'text',
  {},
  { type: 'OTHER', id: 1 },
  { type: 'CHAT_ADD_MESSAGE' },
  { type: 'CHAT_ADD_MESSAGE', orderId: '../5' },
  { type: 'OFFER_CREATE_FOR_FAVORITE', id: '1e3' },
])('%j opens nothing', (data) => {
  expect(destinationOfPush(data)).toBeUndefined();
});
