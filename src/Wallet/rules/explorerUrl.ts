import { coins } from '@/core/coins';
import { domain, explorers } from '@/core/config';

/** The page of a transaction on its network's block explorer, or on the service's own. */
export const explorerUrl = (ticker: string, hash: string): string => {
  const id = encodeURIComponent(hash);
  switch (coins[ticker]?.explorer) {
    case 'ever':
      return `${explorers.ever}/transactions?section=details&id=${id}`;
    case 'ethereum':
      return `${explorers.ethereum}/tx/${id}`;
    case 'bnb':
      return `${explorers.bnb}/tx/${id}`;
    case 'zor':
      return `${explorers.zor}/transaction/${id}`;
    case undefined:
      return `${domain}/blockchain?ccy=${encodeURIComponent(ticker)}&address=${id}`;
  }
};
