/** The slots of the reads that belong to the open coin. Leaving it cancels them, or a late page would stand under the next. */
export const coinSlots = {
  listBuy: 'tradingOffers.listBuy',
  listSale: 'tradingOffers.listSale',
  myOffers: 'myOffers.list',
  myDeals: 'deals.list',
  currentRate: 'p2p.currentRate',
} as const;
