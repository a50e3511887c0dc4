import { AuthScreen } from '@/Auth/AuthScreen';
import { createStack, noSwipeBack } from '@/components/stack/createStack';
import { PinCodeScreen } from '@/PinCode';
import { useAppSelector } from '@/store/hooks';
import { selectIsReducedMode } from '@/store/selectors';

import {
  AppBlockedScreen,
  ChatScreen,
  EditPersonalDataContainer,
  ExchangeChatScreen,
  GalleryScreen,
  OrdersWithUnreadedMessagesScreen,
  ProfileScreen,
  TabsRoutes,
  UserAgreementScreen,
  WebViewerScreen,
} from './lazyScreens';

const Stack = createStack();

/** The main stack: the tabs, the ways in, and the screens that open over the tabs. */
export function AppRoutes() {
  const isReduced = useAppSelector(selectIsReducedMode);

  return (
    <Stack.Navigator initialRouteName={isReduced ? 'Auth' : 'Tabs'}>
      <Stack.Screen name="Tabs" component={TabsRoutes} />
      <Stack.Screen name="Auth" component={AuthScreen} />
      <Stack.Screen name="PinCode" component={PinCodeScreen} options={noSwipeBack} />
      <Stack.Screen name="AppBlocked" component={AppBlockedScreen} options={noSwipeBack} />
      <Stack.Screen name="UserAgreement" component={UserAgreementScreen} />
      <Stack.Screen name="AlienProfile" component={ProfileScreen} />
      <Stack.Screen name="EditPersonalData" component={EditPersonalDataContainer} />
      <Stack.Screen name="ExchangeChat" component={ExchangeChatScreen} />
      <Stack.Screen name="OrdersWithUnreadedMessages" component={OrdersWithUnreadedMessagesScreen} />
      <Stack.Screen name="OrderDetailWithUnreadedMessages" component={ChatScreen} />
      <Stack.Screen name="WebViewer" component={WebViewerScreen} />
      {GalleryScreen && <Stack.Screen name="Gallery" component={GalleryScreen} />}
    </Stack.Navigator>
  );
}
