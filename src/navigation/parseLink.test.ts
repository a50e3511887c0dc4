import { domain, webSite } from '@/core/config';

import { parseLink } from './parseLink';

test.each([
  ['vorda://order/57', { route: 'DealDetail', params: { dealId: 57 } }],
  ['vorda://order/57/false', { route: 'DealDetail', params: { dealId: 57 } }],
  [`${webSite}/myoffer/9/`, { route: 'MyOfferDetail', params: { offerId: 9 } }],
  [`${domain}/offer/9?from=mail#top`, { route: 'TradeOfferDetail', params: { offerId: 9 } }],
  [`${domain}/offer?lang=en&id=12`, { route: 'TradeOfferDetail', params: { offerId: 12 } }],
  ['vorda://app/tabs/wallets/wallet/true', { route: 'WalletDetail', params: { deepLink: 'true' } }],
  ['vorda://app/tabs/exchange/exchangedetail/2', { route: 'ExchangeDetail' }],
  ['vorda://app/exchangechat', { route: 'ExchangeChat' }],
])('%s opens %j', (url, destination) => {
  expect(parseLink(url)).toEqual(destination);
});

test.each([
  'vorda://',
  'vorda://unknown',
  'vorda://order/',
  'vorda://order/5x',
  'vorda://order/-5',
  'vorda://order/1e3',
  'vorda://order/12345678901234567890',
  'vorda://order/57/false/more',
  'vorda://offer/9/false',
  'vorda://offer?id=9;drop',
  'vorda://offer?hid=9',
  'vorda://app/tabs/wallets/wallet/maybe',
  'vorda://app/auth',
  'https://stranger.example/order/57',
  `${domain}.stranger.example/order/57`,
])('%s opens nothing', (url) => {
  expect(parseLink(url)).toBeUndefined();
});
