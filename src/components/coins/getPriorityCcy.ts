const HEAD_OF_LISTS = ['ZOR', 'ZAZ', 'ZIZ', 'BTC', 'USDT', 'UGIN', 'BNB', 'ETH', 'LTC'];

/** A coin's rank in lists, from 1; all coins after the head share the last. */
export const getPriorityCcy = (ticker: string): number => HEAD_OF_LISTS.indexOf(ticker) + 1 || HEAD_OF_LISTS.length + 1;
