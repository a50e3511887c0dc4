import type { RouteParams } from '@/core/routes';

type Screen<Name extends keyof RouteParams> = { route: Name; params: RouteParams[Name] };

/** All that a link, a push or the browser's address may open. */
export type Destination =
  | { route: 'Tabs' | 'P2P' | 'Exchange' | 'ExchangeDetail' | 'ExchangeChat' | 'Wallet' | 'Gallery' }
  | Screen<'MyOfferDetail'>
  | Screen<'TradeOfferDetail'>
  | Screen<'DealDetail'>
  /** `currency` is the coin to choose first; without it the coin chosen last is meant. */
  | (Screen<'WalletDetail'> & { currency?: string })
  /** The news window, which is no route. */
  | { route: 'News'; params: { title: string; text: string } };
