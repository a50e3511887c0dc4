import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { ExchangePair } from '@/Exchange/state/records';
import type { DealListItem, ReleaseMethod } from '@/P2P/state/deals/dealRecords';
import type { MyOffersFilters, OfferConditions, OfferForm, OfferFormType, OfferType } from '@/P2P/state/offerRecords';
import type { DepositAddressInfo } from '@/Wallet/state/addresses/addressRecords';
import type { TransactionItem } from '@/Wallet/state/transactions/transactionRecords';
import type { DataCheckingParams, TransactionData, WithdrawalRefill } from '@/Wallet/state/withdrawalRecords';

export type PinCodeParams = {
  noPIN?: boolean;
  fromSignIn?: boolean;
  signIn?: boolean;
  isSignUp?: boolean;
  isSettings?: boolean;
};

export type AppBlockedParams = {
  countSeconds: number | string;
  isGenerateCodePin?: boolean;
  isActivationKeyCodePin?: boolean;
};

type ChatParams = {
  dealId: number;
  private_chat_channel: string;
  users: DealListItem['users'];
  status: number;
  sellerId: number;
};

/** On creation `type` is the side of the form; on a change it is the offer's own type, which means the opposite. */
type OfferEditorParams = { data?: OfferForm; filters?: MyOffersFilters } & (
  | { type: OfferFormType; offerId?: undefined }
  | { type: OfferType; offerId: number }
);

/** The parameters of a route that holds a navigator: the screen to open inside it. */
type Inside<Routes> = { [Name in keyof Routes]: { screen: Name; params?: Routes[Name] } }[keyof Routes] | undefined;

type P2PRouteParams = {
  P2PHome: undefined;
  /** `screen` is the top tab to show. */
  P2PDetail: { cryptoCurrency: string; screen?: keyof P2PDetailTabParams };
  MyOfferDetail: { offerId: number; filters?: MyOffersFilters };
  /** With the offer's terms as the user has just read them, where that was before this screen. */
  TradeOfferDetail: { offerId: number; offerPrice?: string; offerFiat?: string; offerConditions?: OfferConditions };
  DealDetail: { dealId: number; needChat?: 'false' };
  ConfirmDealGenerateCode: { isDealGenerateConfirm: true; dealId: number; method?: ReleaseMethod };
  Chat: ChatParams;
  CreateOffer: OfferEditorParams;
  ChangeOffer: OfferEditorParams;
};

type ExchangeRouteParams = {
  ExchangeHome: undefined;
  /** `screen` is the top tab to show, here and in the wallet. */
  ExchangeDetail: { pair: ExchangePair; screen?: keyof ExchangeDetailTabParams };
};

// The stack's first route, the coin list, is named `Wallet` like its tab.
type WalletRouteParams = {
  WalletDetail: { deepLink: 'true' | 'false'; screen?: keyof WalletDetailTabParams };
  TrustedAddressesFromWallet: { currency?: string } | undefined;
  AddressInfo: { currency: string; address: string };
  AddressToSignate: { currency: string; addressItem: DepositAddressInfo };
  TransactionDetail: { currency: string; transactionItem: TransactionItem; isIncomingStructureTx?: boolean };
  Bill: { cryptoCurrency: string; wallet: DepositAddressInfo; memo?: string };
  SendTransaction: { transactionData?: WithdrawalRefill } | undefined;
  DataChecking: DataCheckingParams;
  SendTransactionFinal: { transactionData: TransactionData; showModal?: boolean };
  ConfirmTransactionWithPin: undefined;
};

// The club's address picker is named `IntegrationKelmClub` like the route that holds the club's stack.
type KelmClubRouteParams = {
  IntegrationKelmClubChooseWay: undefined;
  IntegrationKelmClubAddressAdd: undefined;
};

type SettingsRouteParams = {
  SettingsHome: undefined;
  Security: undefined;
  Subscriptions: undefined;
  SubscriptionsZor: undefined;
  ZizAddressBurning: undefined;
  ZorAddressBurning: undefined;
  ChangePin: { isSettings: true };
  LoginHistory: undefined;
  GoogleAuthenticator: undefined;
  ConfirmGenerateActivationKey: { isActivationKeyConfirm: true };
  AccountSettings: undefined;
  ChooseCurrency: undefined;
  TrustedAddresses: { currency?: string } | undefined;
  Requisites: undefined;
  Favorites: undefined;
  Blacklist: undefined;
  IntegrationKelmClub: Inside<KelmClubRouteParams>;
  Information: undefined;
  InformationDetail: { title: string; list: { title: string; link: string }[] };
  Commissions: undefined;
  Notifications: undefined;
  ChangeLanguage: undefined;
  AboutApp: undefined;
};

export type TabRouteParams = {
  P2P: Inside<P2PRouteParams>;
  Exchange: Inside<ExchangeRouteParams>;
  Wallet: Inside<WalletRouteParams>;
  Profile: { id?: number } | undefined;
  Settings: Inside<SettingsRouteParams>;
};

export type TabName = keyof TabRouteParams;

type AppRouteParams = {
  Tabs: Inside<TabRouteParams>;
  Auth: { signUp?: boolean } | undefined;
  PinCode: PinCodeParams | undefined;
  AppBlocked: AppBlockedParams;
  UserAgreement: undefined;
  AlienProfile: { id: number };
  EditPersonalData: undefined;
  ExchangeChat: undefined;
  OrdersWithUnreadedMessages: undefined;
  OrderDetailWithUnreadedMessages: ChatParams;
  WebViewer: { url: string };
  /** Only in builds made for the sandbox. */
  Gallery: undefined;
};

type RootRouteParams = {
  AuthLoading: undefined;
  TechnicalWork: undefined;
  App: Inside<AppRouteParams>;
  ChooseLanguage: undefined;
  Welcome: undefined;
  SignInOrSignUp: undefined;
};

/** Every route of the application with its parameters. Top tabs belong to their own navigators: see below. */
export type RouteParams = RootRouteParams &
  AppRouteParams &
  TabRouteParams &
  P2PRouteParams &
  ExchangeRouteParams &
  WalletRouteParams &
  SettingsRouteParams &
  KelmClubRouteParams;

export type RouteName = keyof RouteParams;
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;

export type P2PDetailTabParams = Record<'TradingOffersBuy' | 'TradingOffersSale' | 'Deals' | 'MyOffers', undefined>;
export type ProfileTabParams = Record<'PersonalData' | 'Statistic' | 'Reviews', undefined>;
export type WalletDetailTabParams = Record<'Addresses' | 'Transactions', undefined>;
export type ExchangeDetailTabParams = Record<'SellBuy' | 'Orders' | 'Deals' | 'Graphs', undefined>;
export type ExchangeOrdersTabParams = Record<'ActiveOrders' | 'OrderHistory', undefined>;
export type ExchangeDealsTabParams = Record<'DealHistory' | 'MyDeals', { activeMenuIndex: 0 | 1 }>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}

/** For each route the one whose navigator holds it; the routes of the root stack have none. */
export const routeParents: Record<RouteName, RouteName | null> = {
  AuthLoading: null,
  TechnicalWork: null,
  App: null,
  ChooseLanguage: null,
  Welcome: null,
  SignInOrSignUp: null,

  Tabs: 'App',
  Auth: 'App',
  PinCode: 'App',
  AppBlocked: 'App',
  UserAgreement: 'App',
  AlienProfile: 'App',
  EditPersonalData: 'App',
  ExchangeChat: 'App',
  OrdersWithUnreadedMessages: 'App',
  OrderDetailWithUnreadedMessages: 'App',
  WebViewer: 'App',
  Gallery: 'App',

  P2P: 'Tabs',
  Exchange: 'Tabs',
  Wallet: 'Tabs',
  Profile: 'Tabs',
  Settings: 'Tabs',

  P2PHome: 'P2P',
  P2PDetail: 'P2P',
  MyOfferDetail: 'P2P',
  TradeOfferDetail: 'P2P',
  DealDetail: 'P2P',
  ConfirmDealGenerateCode: 'P2P',
  Chat: 'P2P',
  CreateOffer: 'P2P',
  ChangeOffer: 'P2P',

  ExchangeHome: 'Exchange',
  ExchangeDetail: 'Exchange',

  WalletDetail: 'Wallet',
  TrustedAddressesFromWallet: 'Wallet',
  AddressInfo: 'Wallet',
  AddressToSignate: 'Wallet',
  TransactionDetail: 'Wallet',
  Bill: 'Wallet',
  SendTransaction: 'Wallet',
  DataChecking: 'Wallet',
  SendTransactionFinal: 'Wallet',
  ConfirmTransactionWithPin: 'Wallet',

  SettingsHome: 'Settings',
  Security: 'Settings',
  Subscriptions: 'Settings',
  SubscriptionsZor: 'Settings',
  ZizAddressBurning: 'Settings',
  ZorAddressBurning: 'Settings',
  ChangePin: 'Settings',
  LoginHistory: 'Settings',
  GoogleAuthenticator: 'Settings',
  ConfirmGenerateActivationKey: 'Settings',
  AccountSettings: 'Settings',
  ChooseCurrency: 'Settings',
  TrustedAddresses: 'Settings',
  Requisites: 'Settings',
  Favorites: 'Settings',
  Blacklist: 'Settings',
  IntegrationKelmClub: 'Settings',
  Information: 'Settings',
  InformationDetail: 'Settings',
  Commissions: 'Settings',
  Notifications: 'Settings',
  ChangeLanguage: 'Settings',
  AboutApp: 'Settings',

  IntegrationKelmClubChooseWay: 'IntegrationKelmClub',
  IntegrationKelmClubAddressAdd: 'IntegrationKelmClub',
};

export const isRouteName = (name: unknown): name is RouteName =>
  typeof name === 'string' && Object.hasOwn(routeParents, name);
