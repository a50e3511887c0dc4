/*
 * Describes the PIN step that comes before the authenticator's key is shown. The typed PIN goes to
 * `confirmGenerateActivationKey` with two callbacks, one to show the key and one for a lock-out.
 */
import { navigate } from '@/core/navigationService';
import { type PinMode, showLockOut } from '@/PinCode';
import { clearActivationKey, confirmGenerateActivationKey } from '@/store/settings/actions/authenticator';

/** After the right PIN the service makes the authenticator's key, which the next screen shows. */
export const activationKeyMode: PinMode = {
  header: () => ({ isBack: true, title: 'Google Authenticator' }),
  allowsBiometrics: true,
  entry: {
    kind: 'known',
    title: 'pinCode.enterCurrentPinCode',
    submitPin:
      ({ pinCode }, screen) =>
      (dispatch) => {
        // If the user has left the PIN screen meanwhile, the key is cleared from the store instead
        // of being opened over another screen.
        const showKey = () => {
          if (screen.isAttended()) navigate('GoogleAuthenticator');
          else dispatch(clearActivationKey());
        };
        const onLock = (countSeconds: number) => showLockOut({ countSeconds, isActivationKeyCodePin: true }, screen);
        return dispatch(confirmGenerateActivationKey(pinCode, showKey, onLock));
      },
  },
};
