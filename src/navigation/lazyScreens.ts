// All that the first screen does not need, in the order in which it is fetched in the background.
import { lazyScreen } from '@/components/stack/lazyScreen';

export const AfterFirstScreen = lazyScreen(async () => (await import('./AfterFirstScreen')).AfterFirstScreen);
export const TabsRoutes = lazyScreen(async () => (await import('./TabsRoutes')).TabsRoutes);
export const P2PRoutesNew = lazyScreen(async () => (await import('@/P2P/P2PRoutesNew')).P2PRoutesNew);
export const ZizBurningModal = lazyScreen(async () => (await import('@/GuardDialogs')).ZizBurningModal);
export const ZorBurningModal = lazyScreen(async () => (await import('@/GuardDialogs')).ZorBurningModal);
export const WalletRoutes = lazyScreen(async () => (await import('@/Wallet/WalletRoutes')).WalletRoutes);
export const ExchangeRoutes = lazyScreen(async () => (await import('@/Exchange/ExchangeRoutes')).ExchangeRoutes);
export const ProfileScreen = lazyScreen(async () => (await import('@/Profile/ProfileScreen')).ProfileScreen);
export const SettingsRoutes = lazyScreen(async () => (await import('@/Settings/SettingsRoutes')).SettingsRoutes);
export const WelcomeScreen = lazyScreen(async () => (await import('@/Welcome/WelcomeScreen')).WelcomeScreen);
export const SignInOrSignUpScreen = lazyScreen(
  async () => (await import('@/SignInOrSignUp/SignInOrSignUpScreen')).SignInOrSignUpScreen,
);
export const AppBlockedScreen = lazyScreen(async () => (await import('@/AppBlocked')).AppBlockedScreen);
export const WebViewerScreen = lazyScreen(async () => (await import('./WebViewer/WebViewerScreen')).WebViewerScreen);
export const EditPersonalDataContainer = lazyScreen(
  async () => (await import('@/Profile/EditPersonalData/EditPersonalDataContainer')).EditPersonalDataContainer,
);
export const ExchangeChatScreen = lazyScreen(
  async () => (await import('@/Exchange/ExchangeChat/ExchangeChatScreen')).ExchangeChatScreen,
);
export const OrdersWithUnreadedMessagesScreen = lazyScreen(
  async () =>
    (await import('@/P2P/OrdersWithUnreadedMessages/OrdersWithUnreadedMessagesScreen'))
      .OrdersWithUnreadedMessagesScreen,
);
export const ChatScreen = lazyScreen(async () => (await import('@/P2P/Chat/ChatScreen')).ChatScreen);
export const UserAgreementScreen = lazyScreen(
  async () => (await import('@/Auth/UserAgreement/UserAgreementScreen')).UserAgreementScreen,
);

// The setting stands here in full, so that the bundler leaves the gallery out of all other builds.
export const GalleryScreen =
  process.env.EXPO_PUBLIC_SANDBOX === '1'
    ? lazyScreen(async () => (await import('@/Gallery/GalleryScreen')).GalleryScreen)
    : undefined;
