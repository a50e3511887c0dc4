import type { AccountData } from '@/store/types';

export const p2pAccountData: AccountData = {
  p2p: ['wallet', 'listCheckSubscribe'],
  tradingOffers: ['favorites', 'canCreateOffer', 'textCannotCreateOffer'],
  myOffers: 'all',
  deals: 'all',
  chat: 'all',
};
