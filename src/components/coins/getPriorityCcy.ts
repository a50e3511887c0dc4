import { coins } from '@/core/coins';

const headOfLists = Object.keys(coins).filter((ticker) => coins[ticker]?.leadsLists);

/** A coin's rank in lists, from 1; all coins after the head share the last. */
export const getPriorityCcy = (ticker: string): number => headOfLists.indexOf(ticker) + 1 || headOfLists.length + 1;
