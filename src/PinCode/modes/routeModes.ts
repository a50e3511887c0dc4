import { translate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import type { PinCodeParams } from '@/core/routes';
import { Toast } from '@/core/toast';

import { enterApplication } from '../state/enterApplication';
import { lockMark } from '../state/lockMark';
import { loginWithPinCode, setPinCode, updatePinCode, validatePinCode } from '../state/pinCodeActions';
import { selectIsSecurityCode, selectIsSupportFaceId, selectIsSupportTouchId } from '../state/selectors';
import { newPinEntry } from './newPinEntry';
import { type PinMode, showLockOut, tellOfLockOut } from './pinMode';

const plainHeader = { oneLine: true, centerTitle: true, noNotifications: true };

const signIn = ({ fromSignIn }: PinCodeParams): PinMode => ({
  header: (t) => ({ ...plainHeader, title: t('auth.signIn') }),
  allowsBiometrics: true,
  isSignIn: true,
  needsStoredPin: !fromSignIn,
  entry: {
    kind: 'known',
    title: fromSignIn ? 'pinCode.youAlreadyPinCodeConfirm' : 'pinCode.enterPin',
    submitPin: (entered, screen) => async (dispatch, getState) => {
      await dispatch(loginWithPinCode(entered, (countSeconds) => showLockOut({ countSeconds })));
      if (selectIsSecurityCode(getState())) screen.askSecurityCode(entered.pinCode);
    },
  },
});

const firstPin = (params: PinCodeParams): PinMode => ({
  header: (t) => ({ ...plainHeader, title: t(params.signIn ? 'auth.signIn' : 'auth.signUp') }),
  allowsBiometrics: false,
  isSignIn: true,
  entry: newPinEntry({
    title: 'pinCode.setPinCodeRnterApplicationDaster',
    save: (pins, screen) => (dispatch, getState) => {
      const hasBiometrics = selectIsSupportFaceId(getState()) || selectIsSupportTouchId(getState());
      return dispatch(setPinCode(pins, hasBiometrics ? screen.offerBiometrics : () => dispatch(enterApplication())));
    },
    askCurrentPin: () => navigate('PinCode', { fromSignIn: true }),
  }),
});

const replacementOf = (oldPinCode: string) =>
  newPinEntry({
    title: 'pinCode.setNewPin',
    save: (pins, screen) =>
      updatePinCode({ oldPinCode, ...pins }, () => {
        screen.closeRoute();
        Toast.show({ message: translate('pinCode.pinUpdatedSuccessfully'), type: 'success' });
      }),
    askCurrentPin: (screen) => screen.startOver(),
  });

const change = (): PinMode => ({
  header: (t) => ({ isBack: true, title: t('settings.changePin') }),
  allowsBiometrics: false,
  entry: {
    kind: 'known',
    title: 'pinCode.enterCurrentPinCode',
    submitPin: (entered, screen) =>
      validatePinCode(
        entered,
        () => screen.askNewPin(replacementOf(entered.pinCode)),
        () => {
          tellOfLockOut();
          void lockMark.set().then(screen.closeRoute);
        },
      ),
  },
});

/** The first parameter that is set chooses the mode. An empty secure store never does: it proves nothing. */
const modesByParameter: [keyof PinCodeParams, (params: PinCodeParams) => PinMode][] = [
  ['isSettings', change],
  ['noPIN', firstPin],
  ['isSignUp', firstPin],
];

export function routeModeOf(params: PinCodeParams = {}): PinMode {
  const mode = modesByParameter.find(([parameter]) => params[parameter])?.[1] ?? signIn;
  return mode(params);
}
