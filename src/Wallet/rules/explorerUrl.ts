import { domain, explorers } from '@/core/config';

const ON_BNB_CHAIN = ['BNB', 'SUSHI', 'CAKE', 'SHIB', 'BTT', 'BAT'];

/** The page of a transaction on its network's block explorer, or on the service's own. */
export const explorerUrl = (ticker: string, hash: string): string => {
  const id = encodeURIComponent(hash);
  if (ticker === 'EVER') return `${explorers.ever}/transactions?section=details&id=${id}`;
  if (ticker === 'WBTC') return `${explorers.ethereum}/tx/${id}`;
  if (ON_BNB_CHAIN.includes(ticker)) return `${explorers.bnb}/tx/${id}`;
  if (ticker === 'ZOR' || ticker === 'ZAZ') return `${explorers.zor}/transaction/${id}`;
  return `${domain}/blockchain?ccy=${encodeURIComponent(ticker)}&address=${id}`;
};
