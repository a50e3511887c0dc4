import { translate } from '@/core/localeService';
import { isBarred, navigate } from '@/core/navigationService';
import { RootToast } from '@/core/toast';
import { setZizAddress, setZorAddress } from '@/store/settings/settingsActions';
import type { TransactionData } from '@/Wallet/state';

import { confirmTransactionWithPin } from '../state/confirmTransactionWithPin';
import { validatePinCode } from '../state/pinCodeActions';
import { type PinMode, plainHeader, showLockOut } from './pinMode';

type Withdrawal = {
  isSendTransaction: true;
  transactionData: TransactionData;
  /** For ZOR: the coins leave the trade balance, and not the structure address `kelmAddress`. */
  isTradeBalanceZOR?: boolean;
  kelmAddress?: string;
};

/** By this record the owner of the window chooses what the PIN confirms, and gets the closing back. */
export type PropsObjectFromDataChecking = { setIsVisiblePinCodeModal: (visible: boolean) => void } & (
  | Withdrawal
  | { isZizAddressBurning: true; newZizAddress: string }
  | { isZorAddressBurning: true; newZorAddress: string }
);

type Exits = { closeWindow: () => void; goBack: () => void };

const sentText = (waitsForLink: boolean) =>
  translate(
    waitsForLink ? 'sendTransacrion.emailHasBeenSentToYou' : 'sendTransacrion.transactionSuccessfullySentToTheNetwork',
  );

const withdrawal = (
  { transactionData, isTradeBalanceZOR, kelmAddress = transactionData.kelmAddress }: Withdrawal,
  { closeWindow, goBack }: Exits,
): PinMode => ({
  header: (t) => ({
    isBack: true,
    oneLine: true,
    noNotifications: true,
    title: t('sendTransacrion.confirmation'),
    goBack,
  }),
  allowsBiometrics: true,
  closeWindow,
  entry: {
    kind: 'known',
    title: 'pinCode.enterPin',
    submitPin: ({ pinCode }, screen) =>
      confirmTransactionWithPin(
        { ...transactionData, kelmAddress },
        pinCode,
        {
          onSuccess: (showModal) => {
            closeWindow();
            // Maintenance or the PIN has taken every screen's place, and the user would send the coins again.
            if (isBarred('SendTransactionFinal')) RootToast.show({ message: sentText(showModal), type: 'success' });
            else navigate('SendTransactionFinal', { transactionData, showModal });
            // The data check must not stay below the result, ready to send the same coins again.
            screen.closeRoute();
          },
          onFail: (message) => {
            closeWindow();
            // Back to the form below, unless a push has led elsewhere meanwhile, perhaps to another coin.
            screen.closeRoute();
            if (message) RootToast.show({ message, type: 'error' });
          },
          onLock: (countSeconds) => {
            closeWindow();
            navigate('AppBlocked', { countSeconds });
          },
        },
        isTradeBalanceZOR,
      ),
  },
});

type StorageAddress = { address: string; setAddress: typeof setZizAddress; closesOnceSent?: boolean };

const storageAddress = (
  { address, setAddress, closesOnceSent }: StorageAddress,
  { closeWindow, goBack }: Exits,
): PinMode => ({
  header: (t) => ({ ...plainHeader, isBack: true, title: t('auth.signIn'), goBack }),
  allowsBiometrics: true,
  closeWindow,
  entry: {
    kind: 'known',
    title: 'pinCode.enterPin',
    submitPin: (entered) => (dispatch) => {
      const sendAddress = () => {
        const request = dispatch(setAddress(address, closeWindow, closeWindow));
        if (closesOnceSent && !entered.isFromBiometrics) closeWindow();
        return request;
      };
      return dispatch(
        validatePinCode(entered, sendAddress, (countSeconds) => {
          closeWindow();
          showLockOut({ countSeconds });
        }),
      );
    },
  },
});

export function windowModeOf(host: PropsObjectFromDataChecking, exits: Exits): PinMode {
  if ('isSendTransaction' in host) return withdrawal(host, exits);
  return 'isZizAddressBurning' in host
    ? storageAddress({ address: host.newZizAddress, setAddress: setZizAddress }, exits)
    : storageAddress({ address: host.newZorAddress, setAddress: setZorAddress, closesOnceSent: true }, exits);
}
