import bat from '@/assets/img/coins/bat.png';
import bnb from '@/assets/img/coins/bnb.png';
import btc from '@/assets/img/coins/btc.png';
import btt from '@/assets/img/coins/btt.png';
import bttDark from '@/assets/img/coins/bttDark.png';
import eth from '@/assets/img/coins/eth.png';
import ethDark from '@/assets/img/coins/ethDark.png';
import ever from '@/assets/img/coins/ever.png';
import ibt from '@/assets/img/coins/ibt.png';
import ltc from '@/assets/img/coins/ltc.png';
import minter from '@/assets/img/coins/minter.png';
import notcoin from '@/assets/img/coins/notcoin.png';
import pancake from '@/assets/img/coins/pancake.png';
import pzm from '@/assets/img/coins/pzm.png';
import shib from '@/assets/img/coins/shib.png';
import sushi from '@/assets/img/coins/sushi.png';
import ton from '@/assets/img/coins/ton.png';
import ugin from '@/assets/img/coins/ugin.png';
import usdt from '@/assets/img/coins/usdt.png';
import wbtc from '@/assets/img/coins/wbtc.png';
import zaz from '@/assets/img/coins/zaz.png';
import ziz from '@/assets/img/coins/ziz.png';
import zor from '@/assets/img/coins/zor.png';

import { Colors } from '../theme/Colors';

type Coin = { name?: string; image: number; tint: keyof typeof Colors };

/** A coin without a name is called by its ticker. */
const coins: Record<string, Coin> = {
  ZOR: { name: 'ZOR Legend', image: zor, tint: 'ZOR' },
  ZAZ: { name: 'Ruzov', image: zaz, tint: 'USDT' },
  ZIZ: { image: ziz, tint: 'USDT' },
  BTC: { name: 'Bitcoin', image: btc, tint: 'BTC' },
  USDT: { image: usdt, tint: 'USDT' },
  UGIN: { image: ugin, tint: 'EVER' },
  BNB: { image: bnb, tint: 'BNB' },
  ETH: { name: 'Ethereum', image: eth, tint: 'ETH' },
  LTC: { name: 'Litecoin', image: ltc, tint: 'LTC' },
  PZM: { name: 'Prizm', image: pzm, tint: 'PZM' },
  EVER: { name: 'Everscale', image: ever, tint: 'EVER' },
  BIP: { name: 'Minter', image: minter, tint: 'BIP' },
  WBTC: { name: 'Wrapped Bitcoin', image: wbtc, tint: 'WBTC' },
  CAKE: { name: 'PancakeSwap', image: pancake, tint: 'CAKE' },
  SUSHI: { name: 'SushiToken', image: sushi, tint: 'SUSHI' },
  SHIB: { name: 'SHIBA INU', image: shib, tint: 'SHIB' },
  BTT: { name: 'BitTorrent [OLD] (BTT)', image: btt, tint: 'BTT' },
  BAT: { name: 'Basic Attention Token', image: bat, tint: 'BAT' },
  USDTON: { image: usdt, tint: 'USDT' },
  IBT: { image: ibt, tint: 'SHIB' },
  TON: { image: ton, tint: 'USDT' },
  NOT: { image: notcoin, tint: 'USDT' },
};

const darkImages: Record<string, number> = { ETH_DARK: ethDark, BTT_DARK: bttDark };

export const knownTickers = Object.keys(coins);

export const getCryptoName = (ticker?: string): string | undefined =>
  ticker && (coins[ticker]?.name ?? ticker.toUpperCase());

/** The picture under a ticker, or under "ETH_DARK" or "BTT_DARK". */
export const getCryptoImage = (key: string): number | undefined => darkImages[key] ?? coins[key]?.image;

export const getCryptoColor = (ticker: string): string => Colors[coins[ticker]?.tint ?? 'TRANSPARENT'];

export function getNetworkName(ticker: string): string {
  const coin = ticker.toUpperCase();
  if (coin === 'WBTC') return 'ERC-20';
  return coin === 'USDT' ? 'BSC (BEP20)' : 'BSC';
}
