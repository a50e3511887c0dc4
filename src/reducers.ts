import { SignInReducers } from '@/Auth/state/signIn/signInReducers';
import { SignUpReducers } from '@/Auth/state/signUp/signUpReducers';
import { ExchangeReducers } from '@/Exchange/state/exchange/exchangeReducers';
import { ExchangeChatReducers } from '@/Exchange/state/exchangeChat/exchangeChatReducers';
import { ExchangeDealsReducers } from '@/Exchange/state/exchangeDeals/exchangeDealsReducers';
import { ExchangeDetailReducers } from '@/Exchange/state/exchangeDetail/exchangeDetailReducers';
import { ExchangeDetailSellBuyReducers } from '@/Exchange/state/exchangeDetailSellBuy/exchangeDetailSellBuyReducers';
import { ExchangeOrdersReducers } from '@/Exchange/state/exchangeOrders/exchangeOrdersReducers';
import { ChatReducers } from '@/P2P/state/chat/chatReducers';
import { MyDeals } from '@/P2P/state/deals/dealsReducers';
import { MyOffeers } from '@/P2P/state/myOffers/myOffersReducers';
import { P2PReducers } from '@/P2P/state/p2p/p2pReducers';
import { TradingOffers } from '@/P2P/state/tradingOffers/tradingOffersReducers';
import { PinCodeReducers } from '@/PinCode/state/pinCodeReducers';
import { PersonalDataReducers } from '@/Profile/state/personalData/personalDataReducers';
import { ProfileReducers } from '@/Profile/state/profile/profileReducers';
import { ReviewsReducers } from '@/Profile/state/reviews/reviewsReducers';
import { StatisticReducers } from '@/Profile/state/statistic/statisticReducers';
import { IntegrationKelmClubReducers } from '@/Settings/state/integrationKelmClub/integrationKelmClubReducers';
import { NotificationsReducers } from '@/Settings/state/notifications/notificationsReducers';
import { RequisitesReducers } from '@/Settings/state/requisites/requisitesReducers';
import { AppReducers } from '@/store/app/appReducers';
import { NotificationsUnreadedReducers } from '@/store/notificationsUnreaded/notificationsUnreadedReducers';
import { PersistedReducers } from '@/store/persisted/persistedReducers';
import { RemotePushControllerReducers } from '@/store/remotePushController/remotePushControllerReducers';
import { SettingsReducers } from '@/store/settings/settingsReducers';
import { BlacksReducers, FavoritesReducers } from '@/store/userLists/userListReducers';
import { addressesReducers } from '@/Wallet/state/addresses/addressesReducers';
import { TransactionDetailReducers } from '@/Wallet/state/transactionDetail/transactionDetailReducers';
import { TransactionsReducers } from '@/Wallet/state/transactions/transactionsReducers';
import { TrustedAddressesReducers } from '@/Wallet/state/trustedAddresses/trustedAddressesReducers';
import { walletReducers } from '@/Wallet/state/wallet/walletReducers';
import { walletDetailReducers } from '@/Wallet/state/walletDetail/walletDetailReducers';

/** One for each slice of the state. */
export const reducers = {
  app: AppReducers,
  settings: SettingsReducers,
  persisted: PersistedReducers,
  remotePushController: RemotePushControllerReducers,
  notificationsUnreaded: NotificationsUnreadedReducers,
  signUp: SignUpReducers,
  signIn: SignInReducers,
  pincode: PinCodeReducers,
  wallet: walletReducers,
  walletDetail: walletDetailReducers,
  addresses: addressesReducers,
  transactions: TransactionsReducers,
  transactionDetail: TransactionDetailReducers,
  trustedAddresses: TrustedAddressesReducers,
  exchange: ExchangeReducers,
  exchangeDetail: ExchangeDetailReducers,
  exchangeOrders: ExchangeOrdersReducers,
  exchangeDeals: ExchangeDealsReducers,
  exchangeDetailSellBuy: ExchangeDetailSellBuyReducers,
  exchangeChat: ExchangeChatReducers,
  p2p: P2PReducers,
  tradingOffers: TradingOffers,
  myOffers: MyOffeers,
  deals: MyDeals,
  chat: ChatReducers,
  profile: ProfileReducers,
  personalData: PersonalDataReducers,
  reviews: ReviewsReducers,
  statistic: StatisticReducers,
  favorites: FavoritesReducers,
  blacklists: BlacksReducers,
  requisites: RequisitesReducers,
  notifications: NotificationsReducers,
  integrationKelmClub: IntegrationKelmClubReducers,
};

export type RootState = { [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]> };
export type RootAction = Parameters<(typeof reducers)[keyof typeof reducers]>[1];
