import type { AccountData } from '@/store/types';

export const exchangeAccountData = {
  // Each pair carries the user's star.
  exchange: ['pairs', 'isListRead', 'listCheckSubscribe'],
  exchangeOrders: 'all',
  // The next user must not wait for the answer to this one's order.
  exchangeDetailSellBuy: ['createLoading'],
  exchangeDeals: ['myDeals', 'myDealsStatus'],
} satisfies AccountData;
