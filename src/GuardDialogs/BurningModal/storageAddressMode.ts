import { type PinMode, showLockOut } from '@/PinCode';
import { validatePinCode } from '@/PinCode/state';
import { setZizAddress, setZorAddress } from '@/store/settings/actions/storageAddresses';

type StorageAddress = { address: string; setAddress: typeof setZizAddress; closesOnceSent?: boolean };

const storageAddressMode = ({ address, setAddress, closesOnceSent }: StorageAddress): PinMode => ({
  header: (t) => ({ isBack: true, oneLine: true, centerTitle: true, noNotifications: true, title: t('auth.signIn') }),
  allowsBiometrics: true,
  entry: {
    kind: 'known',
    title: 'pinCode.enterPin',
    submitPin: (entered, screen) => (dispatch) => {
      const { closeWindow } = screen;
      const sendAddress = () => {
        const request = dispatch(setAddress(address, closeWindow, closeWindow));
        if (closesOnceSent && !entered.isFromBiometrics) closeWindow();
        return request;
      };
      return dispatch(
        validatePinCode(entered, sendAddress, (countSeconds) => {
          closeWindow();
          showLockOut({ countSeconds }, screen);
        }),
      );
    },
  },
});

/** The PIN is tested first, since the service takes an address without one. */
export const zizAddressMode = (address: string) => storageAddressMode({ address, setAddress: setZizAddress });
export const zorAddressMode = (address: string) =>
  storageAddressMode({ address, setAddress: setZorAddress, closesOnceSent: true });
