/*
 * Connects the activation form to the store and sees the activation through. `finish` runs either
 * as the callback given to `activateGA` or, once an answer has been lost, after a fresh read shows
 * the authenticator on. The header's back button, the back key, `useForgetting` and success share
 * `leave`, and unmounting clears the key from the store.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useForgetting } from '@/components/hooks/useForgetting';
import { useBackKey } from '@/components/stack/useBackKey';
import { isOutcomeUnknown } from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium, selectIsRequestingCode } from '@/store/selectors';
import { activateGA, clearActivationKey } from '@/store/settings/actions/authenticator';
import { changeGA } from '@/store/settings/actions/secondFactors';

import type { ActivationCodes } from './authenticatorRules';
import { GoogleAuthenticator } from './GoogleAuthenticator';
import { hasSwitchedUnheard } from './hasSwitchedUnheard';

export const GoogleAuthenticatorScreen = () => <GoogleAuthenticatorContainer />;

function GoogleAuthenticatorContainer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  const secret = useAppSelector(({ settings }) => settings.activationKey?.secret);
  const qrCode = useAppSelector(({ settings }) => settings.qrCode);
  const numberPaperCode = useAppSelector(({ settings }) => settings.numberPaperCode);
  const loadingActivateGA = useAppSelector(({ settings }) => settings.loadingActivateGA);
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const isRequestingCode = useAppSelector(selectIsRequestingCode);
  // Once true it stays so for later attempts on this screen. A ref is enough, as nothing drawn
  // depends on it.
  const isAnswerLost = useRef(false);

  useEffect(() => () => void dispatch(clearActivationKey()), [dispatch]);

  // Closes the PIN step below as well, but no screen that the user has opened above.
  const leave = () => {
    // With Security at index 1, the PIN step at 2 and this screen at 3, `steps` is 2 and both
    // upper screens go. Naming `source` and `target` makes the pop count from this route instead
    // of the top one. If this route is already gone, `place` is -1 and nothing is popped.
    const { key: target, routes = [] } = navigation.getState() ?? {};
    const place = routes.findIndex(({ key }) => key === route.key);
    const steps = place - routes.findIndex(({ name }) => name === 'Security');
    if (place >= 0) navigation.dispatch({ ...StackActions.pop(steps), source: route.key, target });
  };
  useBackKey(true, leave);
  useForgetting(true, leave, { fetchesCode: true });

  const finish = () => {
    leave();
    Toast.show({ message: translate('ga.successfullyConnectedGA'), type: 'success' });
    dispatch(changeGA(true));
  };

  const activate = async (codes: ActivationCodes) => {
    const answer = await dispatch(activateGA(codes, finish));
    // A plain refusal proves nothing: another device may have turned it on, with another key.
    isAnswerLost.current ||= isOutcomeUnknown(answer);
    // `hasSwitchedUnheard` gives false for an answer that is not a rejection, so a plain success
    // does not run `finish` a second time from here.
    if (isAnswerLost.current && (await dispatch(hasSwitchedUnheard(answer, true)))) finish();
  };

  // A paper code number that is unset, zero or not numeric becomes undefined, which makes the form
  // ask for the mailed code.
  return (
    <GoogleAuthenticator
      secret={secret ?? ''}
      qrCode={qrCode}
      paperCodeNumber={Number(numberPaperCode) || undefined}
      isMoratorium={isMoratorium}
      isRequestingCode={isRequestingCode}
      isActivating={loadingActivateGA}
      onActivate={activate}
      onBack={leave}
    />
  );
}
