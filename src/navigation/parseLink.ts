import { domain, isSandboxBuild, webSite } from '@/core/config';
import { toId } from '@/core/helpers/toId';
import { ownPrefixes } from '@/platform/links';

import type { Destination } from './destinations';

// The web site may lie below the others, so it is tried first.
const prefixes = [`${webSite}/`, `${domain}/`, ...ownPrefixes];

const offer = (route: 'MyOfferDetail' | 'TradeOfferDetail') => (text: string) => {
  const offerId = toId(text);
  return offerId === undefined ? undefined : { route, params: { offerId } };
};

const deal = (text: string): Destination | undefined => {
  const dealId = toId(text);
  return dealId === undefined ? undefined : { route: 'DealDetail', params: { dealId } };
};

const wallet = (flag: string): Destination => ({
  route: 'WalletDetail',
  params: { deepLink: flag === 'true' ? 'true' : 'false' },
});

/** Each path with what it opens; the function gets what the path's group has caught. */
const links: [path: RegExp, open: (caught: string) => Destination | undefined][] = [
  [/^app\/tabs$/, () => ({ route: 'Tabs' })],
  [/^app\/tabs\/p2p$/, () => ({ route: 'P2P' })],
  [/^app\/tabs\/wallets$/, () => ({ route: 'Wallet' })],
  [/^app\/tabs\/wallets\/wallet\/(true|false)$/, wallet],
  [/^app\/tabs\/exchange$/, () => ({ route: 'Exchange' })],
  [/^app\/tabs\/exchange\/exchangedetail\/\d+$/, () => ({ route: 'ExchangeDetail' })],
  [/^app\/exchangechat$/, () => ({ route: 'ExchangeChat' })],
  [/^myoffer\/([^/]+)$/, offer('MyOfferDetail')],
  [/^offer\/([^/]+)$/, offer('TradeOfferDetail')],
  [/^order\/([^/]+)(?:\/[^/]+)?$/, deal],
  [/^gallery$/, () => (isSandboxBuild ? { route: 'Gallery' } : undefined)],
];

/** What a link opens. Undefined for a stranger's link, an unknown path, and for "app", which only opens the application. */
export const parseLink = (url: string): Destination | undefined => {
  const prefix = prefixes.find((start) => url.startsWith(start));
  if (!prefix) return undefined;
  const [, rawPath = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(url.slice(prefix.length)) ?? [];
  const path = rawPath.replace(/^\/|\/$/g, '');

  // The link of a shared hidden offer.
  if (path === 'offer') return offer('TradeOfferDetail')(/(?:^|&)id=([^&]*)/.exec(query)?.[1] ?? '');

  for (const [pattern, open] of links) {
    const match = pattern.exec(path);
    if (match) return open(match[1] ?? '');
  }
  return undefined;
};
