/*
 * Declares the outermost stack of the application, which starts at AuthLoading. Everything under
 * App is a single entry here, beside the screens for language, welcome, sign-in and technical
 * work. AuthLoading and WebViewer are the two entries without noSwipeBack.
 */
import { AuthLoadingScreen } from '@/AuthLoading/AuthLoadingScreen';
import { ChooseLanguageScreen } from '@/ChooseLanguage/ChooseLanguageScreen';
import { createStack, noSwipeBack } from '@/components/stack/createStack';
import { TechnicalWorkScreen } from '@/TechnicalWork/TechnicalWorkScreen';

import { AppRoutes } from './AppRoutes';
import { SignInOrSignUpScreen, WebViewerScreen, WelcomeScreen } from './lazyScreens';

/**
 * Made once, outside the component: a stack created during a render would be a new component type
 * each time, and its screens would lose their state.
 */
const Stack = createStack();

export const Root = () => (
  <Stack.Navigator initialRouteName="AuthLoading">
    <Stack.Screen name="AuthLoading" component={AuthLoadingScreen} />
    <Stack.Screen name="TechnicalWork" component={TechnicalWorkScreen} options={noSwipeBack} />
    <Stack.Screen name="App" component={AppRoutes} options={noSwipeBack} />
    <Stack.Screen name="ChooseLanguage" component={ChooseLanguageScreen} options={noSwipeBack} />
    <Stack.Screen name="Welcome" component={WelcomeScreen} options={noSwipeBack} />
    <Stack.Screen name="SignInOrSignUp" component={SignInOrSignUpScreen} options={noSwipeBack} />
    {/* Also here, so that the technical-work screen opens its links without uncovering the tabs. */}
    <Stack.Screen name="WebViewer" component={WebViewerScreen} />
  </Stack.Navigator>
);
