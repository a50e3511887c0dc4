import type { AccountData } from '@/store/types';

export const exchangeAccountData = {
  // Each pair carries the user's star.
  exchange: ['pairs', 'isListRead', 'listCheckSubscribe'],
  exchangeOrders: 'all',
  exchangeDeals: ['myDeals', 'myDealsStatus'],
} satisfies AccountData;
