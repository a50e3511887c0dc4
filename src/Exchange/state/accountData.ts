import type { AccountData } from '@/store/types';

export const exchangeAccountData: AccountData = {
  // Each pair carries the user's star.
  exchange: ['pairs', 'isListRead', 'listCheckSubscribe'],
  exchangeOrders: 'all',
  exchangeDeals: ['myDeals', 'myDealsStatus'],
};
