import type { UnknownOutcome } from '@/core/api/unknownOutcome';
import type { RouteParams } from '@/core/routes';

type Screen<Name extends keyof RouteParams> = { route: Name; params: RouteParams[Name] };

/** All that a link, a push or the browser's address may open. */
export type Destination =
  | { route: 'Tabs' | 'P2P' | 'Exchange' | 'ExchangeChat' | 'Wallet' | 'Gallery' }
  | { route: 'Subscriptions' | 'SubscriptionsZor' }
  /** The pair by its name, "BTC/USDT"; without one the pair opened last is meant. */
  | { route: 'ExchangeDetail'; pairName?: string; screen?: 'Orders' }
  | Screen<'P2PDetail'>
  | Screen<'MyOfferDetail'>
  | Screen<'TradeOfferDetail'>
  | Screen<'DealDetail'>
  /** `currency` is the coin to choose first; without it the coin chosen last is meant. */
  | (Screen<'WalletDetail'> & { currency?: string })
  /** The news window, which is no route. */
  | { route: 'News'; params: { title: string; text: string } };

/** Where the user can see what came of a request that got no answer. */
export function destinationOfOutcome({ place, thing }: UnknownOutcome): Destination {
  switch (place) {
    case 'transactions':
      return { route: 'WalletDetail', params: { deepLink: 'true', screen: 'Transactions' }, currency: thing };
    case 'orders':
      return { route: 'ExchangeDetail', pairName: thing, screen: 'Orders' };
    case 'offers':
      return { route: 'P2PDetail', params: { cryptoCurrency: thing, screen: 'MyOffers' } };
    case 'deals':
      return { route: 'P2PDetail', params: { cryptoCurrency: thing, screen: 'Deals' } };
    case 'dealStatus':
      return { route: 'DealDetail', params: { dealId: Number(thing) } };
    case 'subscriptions':
      return { route: thing === 'ZOR' ? 'SubscriptionsZor' : 'Subscriptions' };
  }
}
