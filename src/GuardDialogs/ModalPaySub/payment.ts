// A payment outlives its dialog, which can be closed and opened again while the request runs. Its reply goes to
// whichever dialog then offers the same purchase, so that none invites the user to pay for it a second time.
import { errorText, isOutcomeUnknown, isRejected, type Rejection, TECHNICAL_WORK_CODE } from '@/core/api/answer';
import { reportUnknownOutcome } from '@/core/api/unknownOutcome';
import { translate } from '@/core/localeService';
import { RootToast } from '@/core/toast';
import { selectPaymentDoubt } from '@/store/selectors';
import type { PaymentReply } from '@/store/settings/records';
import { buySubscriptionsZOR, registrationSubscriptions } from '@/store/settings/settingsActions';
import type { AppThunk, RootState } from '@/store/types';
import { getWallets } from '@/Wallet/state';

import { hasViewFor } from './paySubPage';
import type { PaySubSubject, Purchase } from './records';

type Watcher = { purchaseId: string; onReply: (reply: PaymentReply) => void };

const watchers = new Set<Watcher>();

export const purchaseIdOf = (subject: PaySubSubject): string =>
  subject.name === 'infoBuy' ? `${subject.countBTC} BTC for ZOR` : subject.name;

/** Whether an earlier payment for the same thing got no answer and has not shown since. */
export const selectIsInDoubt = (state: RootState, subject: PaySubSubject | undefined): boolean =>
  subject !== undefined &&
  subject.name !== 'noExchange' &&
  selectPaymentDoubt(state, subject.name === 'infoBuy' ? 'zor' : subject.name) !== undefined;

/** Gives the function that ends the watch. */
export function watchPurchase(purchaseId: string, onReply: Watcher['onReply']): () => void {
  const watcher = { purchaseId, onReply };
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

function report(purchaseId: string, reply: PaymentReply): void {
  const concerned = [...watchers].filter((watcher) => watcher.purchaseId === purchaseId);
  if (concerned.length > 0) concerned.forEach(({ onReply }) => onReply(reply));
  else if (reply.isUnknown) reportUnknownOutcome('transactions');
  else if (reply.success) RootToast.show({ message: translate('settings.successTransaction'), type: 'success' });
  else RootToast.show({ message: translate('settings.impossiblePay'), type: 'error' });
}

function showRefusal(purchase: Purchase, rejection: Rejection): void {
  const { kind, code } = rejection;
  if (code === TECHNICAL_WORK_CODE || (kind === 'refusal' && hasViewFor(purchase, code))) return;
  RootToast.show({ message: errorText(rejection) ?? translate('added.somethingWentWrong'), type: 'error' });
}

export const pay =
  (purchase: Purchase): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answerApiBuySub = (reply: PaymentReply) => report(purchaseIdOf(purchase), reply);
    // A gate also opens when the status failed to load: who comes by it wants to trade, not to prolong.
    const answer = await dispatch(
      purchase.name === 'infoBuy'
        ? buySubscriptionsZOR(purchase.countBTC, answerApiBuySub)
        : registrationSubscriptions(purchase.name, answerApiBuySub, purchase.mode === 'gate'),
    );
    if (isOutcomeUnknown(answer)) await dispatch(getWallets());
    else if (isRejected(answer)) showRefusal(purchase, answer);
  };
