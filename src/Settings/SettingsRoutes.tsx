/*
 * Declares the navigation stack of the settings section, mapping each route name to the component
 * that draws it. The menu is the starting point, and the other screens are reached by name through
 * the navigation service: the banners of the menu, for instance, go to "Subscriptions" and
 * "SubscriptionsZor". A name here is therefore a contract with its callers, and renaming a route
 * means changing each call that uses it. Names such as "Auth" or "WebViewer", to which settings
 * code also navigates, belong to no screen of this stack.
 */
import { createStack, noSwipeBack } from '@/components/stack/createStack';

import { AboutAppScreen } from './AboutApp/AboutAppScreen';
import { AccountSettingscreen } from './AccountSettings/AccountSettingscreen';
import { ZizAddressForBurningScreen } from './AddressForBurning/ZizAddressForBurningScreen';
import { ZorAddressForBurningScreen } from './AddressForBurning/ZorAddressForBurningScreen';
import { BlacklistScreen } from './Blacklist/BlacklistScreen';
import { ChangeLanguageScreen } from './ChangeLanguage/ChangeLanguageScreen';
import { ChooseCurrencyScreen } from './ChooseCurrency/ChooseCurrencyScreen';
import { CommissionsScreen } from './Commissions/CommissionsScreen';
import { FavoritesScreen } from './Favorites/FavoritesScreen';
import { ConfirmGenerateActivationKeyScreen } from './GoogleAuthenticator/ConfirmGenerateActivationKeyScreen';
import { GoogleAuthenticatorScreen } from './GoogleAuthenticator/GoogleAuthenticatorScreen';
import { InformationDetailScreen } from './Information/InformationDetailScreen';
import { InformationScreen } from './Information/InformationScreen';
import { IntegrationKelmClubRoutes } from './IntegrationKelmClub/IntegrationKelmClubRoutes';
import { LoginHistoryScreen } from './LoginHistory/LoginHistoryScreen';
import { NotificationsScreen } from './Notifications/NotificationsScreen';
import { RequisitesScreen } from './Requisites/RequisitesScreen';
import { ChangePinScreen } from './Security/ChangePinScreen';
import { SecurityScreen } from './Security/SecurityScreen';
import { SettingsScreen } from './SettingsHome/SettingsScreen';
import { SubscriptionsScreen } from './Subscriptions/SubscriptionsScreen';
import { SubscriptionsZorScreen } from './SubscriptionsZor/SubscriptionsZorScreen';
import { TrustedAddressesScreen } from './TrustedAddresses/TrustedAddressesScreen';

/**
 * Created once, when the module loads. Made inside the component, it would be a new component type
 * on each render, and React would unmount the open screens and lose their state.
 */
const Stack = createStack();

/**
 * The first route is named explicitly, so the order of the entries below does not decide where the
 * section opens. Components are passed as imported references and not as inline functions, which
 * keeps their identity stable between renders. One entry, "IntegrationKelmClub", is given a
 * component of routes instead of a single screen. Only the authenticator screen changes the
 * default options.
 */
export const SettingsRoutes = () => (
  <Stack.Navigator initialRouteName="SettingsHome">
    <Stack.Screen name="SettingsHome" component={SettingsScreen} />
    <Stack.Screen name="Security" component={SecurityScreen} />
    <Stack.Screen name="Subscriptions" component={SubscriptionsScreen} />
    <Stack.Screen name="SubscriptionsZor" component={SubscriptionsZorScreen} />
    <Stack.Screen name="ZizAddressBurning" component={ZizAddressForBurningScreen} />
    <Stack.Screen name="ZorAddressBurning" component={ZorAddressForBurningScreen} />
    <Stack.Screen name="ChangePin" component={ChangePinScreen} />
    <Stack.Screen name="LoginHistory" component={LoginHistoryScreen} />
    {/* A swipe would end on the PIN step, which its own way back skips. */}
    <Stack.Screen name="GoogleAuthenticator" component={GoogleAuthenticatorScreen} options={noSwipeBack} />
    <Stack.Screen name="ConfirmGenerateActivationKey" component={ConfirmGenerateActivationKeyScreen} />
    <Stack.Screen name="AccountSettings" component={AccountSettingscreen} />
    <Stack.Screen name="ChooseCurrency" component={ChooseCurrencyScreen} />
    <Stack.Screen name="TrustedAddresses" component={TrustedAddressesScreen} />
    <Stack.Screen name="Requisites" component={RequisitesScreen} />
    <Stack.Screen name="Favorites" component={FavoritesScreen} />
    <Stack.Screen name="Blacklist" component={BlacklistScreen} />
    <Stack.Screen name="IntegrationKelmClub" component={IntegrationKelmClubRoutes} />
    <Stack.Screen name="Information" component={InformationScreen} />
    <Stack.Screen name="InformationDetail" component={InformationDetailScreen} />
    <Stack.Screen name="Commissions" component={CommissionsScreen} />
    <Stack.Screen name="Notifications" component={NotificationsScreen} />
    <Stack.Screen name="ChangeLanguage" component={ChangeLanguageScreen} />
    <Stack.Screen name="AboutApp" component={AboutAppScreen} />
  </Stack.Navigator>
);
