import { translate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import type { PinCodeParams } from '@/core/routes';
import { Toast } from '@/core/toast';
import { confirmDeal } from '@/P2P/state';
import { clearActivationKey, confirmGenerateActivationKey } from '@/store/settings/settingsActions';

import { enterApplication } from '../state/enterApplication';
import { lockMark } from '../state/lockMark';
import { loginWithPinCode, setPinCode, updatePinCode, validatePinCode } from '../state/pinCodeActions';
import { selectIsSecurityCode, selectIsSupportFaceId, selectIsSupportTouchId } from '../state/selectors';
import { newPinEntry } from './newPinEntry';
import { type PinMode, plainHeader, showLockOut, tellOfLockOut } from './pinMode';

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

const dealRelease = ({ dealId = 0, method }: PinCodeParams): PinMode => ({
  header: (t) => ({ isBack: true, title: `${t('chat.order')} ${dealId}` }),
  allowsBiometrics: false,
  entry: {
    kind: 'known',
    title: 'pinCode.enterPin',
    submitPin: ({ pinCode }, screen) =>
      confirmDeal({ dealId, method, pinCode }, screen.closeRoute, (countSeconds) =>
        showLockOut({ countSeconds, isGenerateCodePin: true }, screen),
      ),
  },
});

const activationKey = (): PinMode => ({
  header: () => ({ isBack: true, title: 'Google Authenticator' }),
  allowsBiometrics: true,
  entry: {
    kind: 'known',
    title: 'pinCode.enterCurrentPinCode',
    submitPin:
      ({ pinCode }, screen) =>
      (dispatch) => {
        const showKey = () => {
          if (screen.isAttended()) navigate('GoogleAuthenticator');
          else dispatch(clearActivationKey());
        };
        const onLock = (countSeconds: number) => showLockOut({ countSeconds, isActivationKeyCodePin: true }, screen);
        return dispatch(confirmGenerateActivationKey(pinCode, showKey, onLock));
      },
  },
});

/** The first parameter that is set chooses the mode. An empty secure store never does: it proves nothing. */
const modesByParameter: [keyof PinCodeParams, (params: PinCodeParams) => PinMode][] = [
  ['isSettings', change],
  ['isDealGenerateConfirm', dealRelease],
  ['isActivationKeyConfirm', activationKey],
  ['noPIN', firstPin],
  ['isSignUp', firstPin],
];

export function routeModeOf(params: PinCodeParams = {}): PinMode {
  const mode = modesByParameter.find(([parameter]) => params[parameter])?.[1] ?? signIn;
  return mode(params);
}
