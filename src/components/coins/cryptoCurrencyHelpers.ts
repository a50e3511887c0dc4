import { coins } from '@/core/coins';

import { Colors } from '../theme/Colors';
import { coinPictures } from './coinPictures';

export const knownTickers = Object.keys(coins);

export const getCryptoName = (ticker?: string): string | undefined =>
  ticker && (coins[ticker]?.name ?? ticker.toUpperCase());

/** The picture under a ticker, or under "ETH_DARK" or "BTT_DARK". */
export const getCryptoImage = (key: string): number | undefined => coinPictures[key];

export const getCryptoColor = (ticker: string): string => Colors[coins[ticker]?.tint ?? 'TRANSPARENT'];

export const getNetworkName = (ticker: string): string => coins[ticker.toUpperCase()]?.network ?? 'BSC';
