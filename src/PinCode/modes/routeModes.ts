import { showAlert } from '@/components/windows/showAlert';
import { isOutcomeUnknown, isRejected } from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import type { PinCodeParams } from '@/core/routes';
import { Toast } from '@/core/toast';

import { enterApplication } from '../state/enterApplication';
import { lockMark } from '../state/lockMark';
import { loginWithPinCode, setPinCode, updatePinCode, validatePinCode } from '../state/pinCodeActions';
import { selectIsSecurityCode, selectIsSupportFaceId, selectIsSupportTouchId } from '../state/selectors';
import { type NewPinEntry, type PinMode, showLockOut, tellOfLockOut } from './pinMode';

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

/**
 * The service may have taken a PIN whose answer was lost, and would then refuse every further try. So a refusal after such
 * a try leads to the question for the PIN that it holds.
 */
const firstPinEntry = (mayBeTaken = false): NewPinEntry => ({
  kind: 'new',
  title: 'pinCode.setPinCodeRnterApplicationDaster',
  savePin: (pins, screen) => async (dispatch, getState) => {
    const hasBiometrics = selectIsSupportFaceId(getState()) || selectIsSupportTouchId(getState());
    const onSuccess = hasBiometrics ? screen.offerBiometrics : () => dispatch(enterApplication());
    const answer = await dispatch(setPinCode(pins, onSuccess));
    // After a success the screen stays only if the device could not store the PIN.
    if (!isRejected(answer) || isOutcomeUnknown(answer)) screen.askNewPin(firstPinEntry(true));
    else if (mayBeTaken) navigate('PinCode', { fromSignIn: true });
  },
});

const firstPin = (params: PinCodeParams): PinMode => ({
  header: (t) => ({ ...plainHeader, title: t(params.signIn ? 'auth.signIn' : 'auth.signUp') }),
  allowsBiometrics: false,
  isSignIn: true,
  entry: firstPinEntry(),
});

const replacementOf = (oldPinCode: string): NewPinEntry => ({
  kind: 'new',
  title: 'pinCode.setNewPin',
  savePin: (pins, screen) => async (dispatch) => {
    const onSuccess = () => {
      screen.closeRoute();
      Toast.show({ message: translate('pinCode.pinUpdatedSuccessfully'), type: 'success' });
    };
    const answer = await dispatch(updatePinCode({ oldPinCode, ...pins }, onSuccess));
    if (!isOutcomeUnknown(answer)) return;
    // A further try would go out with a PIN that may hold no longer, and cost attempts.
    screen.closeRoute();
    showAlert(translate('settings.changePin'), translate('added.newPinMayHold'));
  },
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
