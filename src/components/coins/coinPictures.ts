// Apart from core/coins.ts, which loads with the first screen; the pictures can follow. `npm run pictures` makes them,
// from the drawings in scripts/artwork/coins.ts.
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
import type { KnownTicker } from '@/core/coins';

const pictures: Record<KnownTicker, number> = {
  ZOR: zor,
  ZAZ: zaz,
  ZIZ: ziz,
  BTC: btc,
  USDT: usdt,
  UGIN: ugin,
  BNB: bnb,
  ETH: eth,
  LTC: ltc,
  PZM: pzm,
  EVER: ever,
  BIP: minter,
  WBTC: wbtc,
  CAKE: pancake,
  SUSHI: sushi,
  SHIB: shib,
  BTT: btt,
  BAT: bat,
  USDTON: usdt,
  IBT: ibt,
  TON: ton,
  NOT: notcoin,
};

const darkPictures = { ETH_DARK: ethDark, BTT_DARK: bttDark };

/** By ticker; for the dark theme some coins have another, under "ETH_DARK". */
export const coinPictures: Readonly<Record<string, number>> = { ...pictures, ...darkPictures };
