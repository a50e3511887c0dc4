import { webSite } from '@/core/config';
import type { RouteName } from '@/core/routes';
import type { OfferForm } from '@/P2P/state/offerRecords';
import type { TransactionData } from '@/Wallet/state/withdrawalRecords';

const address = 'bc1qsample0address0for0the0gallery0only000';

const withdrawal: TransactionData = {
  walletName: 'BTC',
  address,
  sum: '0.01',
  networkCommission: '0.0001',
  platformCommission: '0.0002',
  finalSum: '0.0103',
  currency: 'USD',
  dollarCourse: '64000',
  publicMessage: '',
  publicKey: '',
  minOutput: '0.001',
};

const offer: OfferForm = {
  cryptoCurrency: 'LTC',
  currency: 'USD',
  country: 5,
  paymentMethods: [{ mathodId: 3, typeId: 31, name: 'Northern Bank' }],
  course: '80',
  count: '10',
  minLimit: '10',
  maxLimit: '400',
  dayLimit: '',
  termsTransaction: '',
  reactionTime: 1800,
  dealTime: 3600,
  isUnlimited: false,
  isNotifyFavorites: false,
  isHidden: false,
};

const chat = { dealId: 1, private_chat_channel: '', users: {}, status: 1, sellerId: 101 };

/** Something to start from, for each route that can't do without parameters. */
export const sampleParams: Record<string, object | undefined> = {
  AppBlocked: { countSeconds: 10 },
  AlienProfile: { id: 102 },
  OrderDetailWithUnreadedMessages: chat,
  WebViewer: { url: webSite },

  P2PDetail: { cryptoCurrency: 'BTC' },
  MyOfferDetail: { offerId: 1 },
  TradeOfferDetail: { offerId: 1 },
  DealDetail: { dealId: 1 },
  ConfirmDealGenerateCode: { isDealGenerateConfirm: true, dealId: 1 },
  Chat: chat,
  CreateOffer: { type: 1 },
  ChangeOffer: { type: 1, offerId: 1, data: offer },
  ExchangeDetail: { pair: { id: 1, name: 'BTC/USDT', pair: 'BTCUSDT', mainCurrency: 'BTC', minorCurrency: 'USDT' } },

  WalletDetail: { deepLink: 'true' },
  AddressInfo: { currency: 'BTC', address },
  AddressToSignate: { currency: 'BTC', addressItem: { address } },
  TransactionDetail: {
    currency: 'BTC',
    transactionItem: { id: 1, type: 1, amount: '0.25', date: '2026-01-01 12:00:00', statusText: 'Confirmed' },
  },
  Bill: { cryptoCurrency: 'BTC', wallet: { address } },
  DataChecking: withdrawal,
  SendTransactionFinal: { transactionData: withdrawal },

  ChangePin: { isSettings: true },
  ConfirmGenerateActivationKey: { isActivationKeyConfirm: true },
  InformationDetail: { title: 'Information', list: [{ title: 'Web site', link: webSite }] },
} satisfies Partial<Record<RouteName, object>>;
