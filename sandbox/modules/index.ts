import { access } from './access';
import { authenticator } from './authenticator';
import { balances } from './balances';
import { club } from './club';
import { codeWord } from './codeWord';
import { counterparts } from './deals/counterparts';
import { dealChats } from './deals/dealChats';
import { deals } from './deals/deals';
import { exchangeChat } from './exchange/chat';
import { marketActs } from './exchange/marketActs';
import { marketData } from './exchange/marketData';
import { orders } from './exchange/orders';
import { feedTools } from './feedTools';
import { fees } from './fees';
import { fiatCurrencies } from './fiatCurrencies';
import { loginHistory } from './loginHistory';
import { moratorium } from './moratorium';
import { notices } from './notices';
import { offerActs } from './offers/offerActs';
import { offerMarket } from './offers/offerMarket';
import { offerTemplates } from './offers/offerTemplates';
import { ownOffers } from './offers/ownOffers';
import { p2pFilters } from './p2pFilters';
import { pin } from './pin';
import { preferences } from './preferences';
import { prices } from './prices';
import { profiles } from './profiles';
import { requisites } from './requisites';
import { service } from './service';
import { signIn } from './signIn';
import { signUp } from './signUp';
import { storageAddresses } from './storageAddresses';
import { subscriptions } from './subscriptions';
import { traders } from './traders';
import { unreadDeals } from './unreadDeals';
import { userLists } from './userLists';
import { addresses } from './wallet/addresses';
import { deposits } from './wallet/deposits';
import { destinations } from './wallet/destinations';
import { structures } from './wallet/structures';
import { transactions } from './wallet/transactions';
import { trustedAddresses } from './wallet/trustedAddresses';
import { wallets } from './wallet/wallets';
import { withdrawalReviews } from './wallet/withdrawalReviews';
import { withdrawals } from './wallet/withdrawals';

/** Seeds run in this order. */
export const modules = [
  // One a line.
  service,
  access,
  signIn,
  signUp,
  pin,
  authenticator,
  codeWord,
  loginHistory,
  preferences,
  balances,
  prices,
  wallets,
  addresses,
  structures,
  destinations,
  transactions,
  deposits,
  trustedAddresses,
  withdrawals,
  withdrawalReviews,
  traders,
  requisites,
  userLists,
  club,
  deals,
  dealChats,
  counterparts,
  offerMarket,
  ownOffers,
  offerTemplates,
  offerActs,
  profiles,
  moratorium,
  notices,
  unreadDeals,
  subscriptions,
  storageAddresses,
  fiatCurrencies,
  fees,
  marketData,
  orders,
  marketActs,
  exchangeChat,
  p2pFilters,
  feedTools,
] as const;
