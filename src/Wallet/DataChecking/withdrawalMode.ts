import { translate } from '@/core/localeService';
import { isBarred, navigate } from '@/core/navigationService';
import { RootToast } from '@/core/toast';
import { openLockOut, type PinMode } from '@/PinCode';

import { confirmTransactionWithPin } from '../state/confirmTransactionWithPin';
import type { TransactionData } from '../state/withdrawalRecords';

type Withdrawal = {
  transactionData: TransactionData;
  /** For ZOR: the coins leave the trade balance, and not the structure address `kelmAddress`. */
  isTradeBalanceZOR?: boolean;
  kelmAddress?: string;
};

const sentText = (waitsForLink: boolean) =>
  translate(
    waitsForLink ? 'sendTransacrion.emailHasBeenSentToYou' : 'sendTransacrion.transactionSuccessfullySentToTheNetwork',
  );

/** The PIN sends the coins. */
export const withdrawalMode = (
  { transactionData, isTradeBalanceZOR, kelmAddress = transactionData.kelmAddress }: Withdrawal,
  goBack: () => void,
): PinMode => ({
  header: (t) => ({
    isBack: true,
    oneLine: true,
    noNotifications: true,
    title: t('sendTransacrion.confirmation'),
    goBack,
  }),
  allowsBiometrics: true,
  sendsCoins: true,
  entry: {
    kind: 'known',
    title: 'pinCode.enterPin',
    submitPin: ({ pinCode }, screen) => {
      const { closeWindow, closeRoute } = screen;
      return confirmTransactionWithPin(
        { ...transactionData, kelmAddress },
        pinCode,
        {
          onSuccess: (showModal) => {
            closeWindow();
            // Maintenance or the PIN has taken every screen's place, and the user would send the coins again.
            if (isBarred('SendTransactionFinal')) RootToast.show({ message: sentText(showModal), type: 'success' });
            else navigate('SendTransactionFinal', { transactionData, showModal });
            // The data check must not stay below the result, ready to send the same coins again.
            closeRoute();
          },
          onFail: (message) => {
            closeWindow();
            // Back to the form below, unless a push has led elsewhere meanwhile, perhaps to another coin.
            closeRoute();
            if (message) RootToast.show({ message, type: 'error' });
          },
          onLock: (countSeconds) => {
            closeWindow();
            openLockOut({ countSeconds }, screen);
          },
        },
        isTradeBalanceZOR,
      );
    },
  },
});
