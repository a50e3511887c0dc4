// All in which the six ZIZ subscriptions differ. The prices are only shown: the service decides what it deducts.
import type { SubscriptionKind } from '@/store/settings/records';

const market = {
  price: '0,0001 BTC',
  refusal: 'settings.noTrade',
  reasons: ['settings.donatZizPart1'],
  tradersOnly: undefined,
} as const;

const trader = { price: '0,001 BTC', refusal: 'settings.dontCreateOrder', period: 'settings.mounth' } as const;

const marketCouple = {
  ...market,
  period: 'settings.activeSubTime',
  promise: 'settings.willSellZizMarketPrice',
  success: { gate: 'settings.sellZizMarketPrice', direct: 'settings.sellZizMarketPrice' },
} as const;

const traderCouple = {
  ...trader,
  success: { gate: 'settings.cteateLimitOrder', direct: 'settings.traderSuccess' },
} as const;

export const subscriptionTexts = {
  seller_ziz_btc: { ...marketCouple, place: 'ZIZ/BTC' },
  seller_ziz_usdt: { ...marketCouple, place: 'ZIZ/USDT' },
  seller_ziz_p2p: {
    ...market,
    place: 'P2P',
    period: 'settings.tradeP2P',
    promise: 'settings.marketP2Psecond',
    success: { gate: 'settings.marketP2Pfirst', direct: 'settings.marketP2Pfirst' },
  },
  trader_ziz_btc: {
    ...traderCouple,
    place: 'ZIZ/BTC',
    reasons: ['settings.traderCoupleBTC'],
    promise: 'settings.traderCoupleThree',
    tradersOnly: { gate: ['settings.traderCoupleBTC'], direct: ['settings.traderCoupleFirst', 'settings.donat'] },
  },
  trader_ziz_usdt: {
    ...traderCouple,
    place: 'ZIZ/USDT',
    reasons: ['settings.traderCoupleUSDT'],
    promise: 'settings.traderCoupleFour',
    tradersOnly: { gate: ['settings.traderCoupleUSDT'], direct: ['settings.traderCoupleSecond', 'settings.donat'] },
  },
  trader_ziz_p2p: {
    ...trader,
    place: 'P2P',
    reasons: ['settings.traderP2Ppart1', 'settings.needDonat'],
    promise: 'settings.traderP2Psecond',
    tradersOnly: { gate: ['settings.traderP2Ppart1'], direct: ['settings.conditionsP2P', 'settings.donat'] },
    success: { gate: 'settings.successTransactionTrader', direct: 'settings.traderP2P' },
  },
} as const satisfies Record<SubscriptionKind, object>;
