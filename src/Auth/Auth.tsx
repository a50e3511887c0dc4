/*
 * Shows the sign-in and the sign-up as two tabs under the logo. The chosen tab is state of this
 * screen, set by a tap or by route parameters that ask for the sign-up. Only the chosen form is
 * mounted.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Backdrop } from '@/components/entry/Backdrop';
import { Logo } from '@/components/entry/Logo';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { lazyScreen } from '@/components/stack/lazyScreen';
import { useInsets } from '@/components/windows/useInsets';
import { height, size } from '@/core/config';
import type { RouteParams } from '@/core/routes';

import { authStyles as styles } from './authStyles';
import { AuthTabs, SIGN_IN_TAB, SIGN_UP_TAB } from './AuthTabs';
import { SignInContainer } from './SignIn/SignInContainer';

/**
 * Loaded when it is first shown, since the screen opens with the sign-in unless asked otherwise.
 */
const SignUpContainer = lazyScreen(() => import('./SignUp/SignUpContainer').then((module) => module.SignUpContainer));

type Params = RouteParams['Auth'];

/** The chosen tab. Each new set of parameters that asks for the sign-up turns to it. */
function useActiveIndex(params: Params) {
  const [activeIndex, setActiveIndex] = useState(params?.signUp ? SIGN_UP_TAB : SIGN_IN_TAB);
  const [followed, setFollowed] = useState(params);
  // Compares the objects themselves, so a new request for the sign-up works even after the user
  // went back to the sign-in. Storing the new parameters ends the repetition of this render step.
  if (params !== followed) {
    setFollowed(params);
    if (params?.signUp) setActiveIndex(SIGN_UP_TAB);
  }
  return [activeIndex, setActiveIndex] as const;
}

export function Auth({ params }: { params: Params }) {
  const [activeIndex, setActiveIndex] = useActiveIndex(params);
  const [tabTaps, setTabTaps] = useState(0);
  const chooseTab = (index: number) => {
    setActiveIndex(index);
    // Counts taps on the tab that is already open too, so the sign-in form can notice them.
    setTabTaps(tabTaps + 1);
  };
  const paddingBottom = Math.max(size.s30, useInsets().bottom + size.s10);

  return (
    <Backdrop>
      <ScrollArea contentContainerStyle={[styles.column, { paddingBottom }]}>
        <Logo height={height(52)} style={styles.logo} />
        <View style={styles.foot}>
          <AuthTabs activeIndex={activeIndex} setActiveIndex={chooseTab} />
          {activeIndex === SIGN_IN_TAB ? <SignInContainer tabTaps={tabTaps} /> : <SignUpContainer />}
        </View>
      </ScrollArea>
    </Backdrop>
  );
}
