import { toPlain } from '@/core/decimal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectHaveWalletsFailed, selectWalletDetails } from '../../state/selectors';
import { getWallet } from '../../state/wallet/walletActions';
import { noAnswer, useServiceCheck } from './useServiceCheck';

/**
 * The open coin's limits and trade address. Where the screen before has not got them, they are loaded here. The same
 * request brings a balance that the last reading of all, perhaps after a lost connection, has failed to renew.
 */
export function useCoinLimits(walletName: string) {
  const dispatch = useAppDispatch();
  const details = useAppSelector(selectWalletDetails);
  const isBalanceOld = useAppSelector(selectHaveWalletsFailed);
  const isDue = !details || isBalanceOld;
  // Nothing can be sent without them, so whatever the service says, it is asked until they are there.
  const { status } = useServiceCheck([walletName, Number(isBalanceOld)], isDue, async () => {
    const answer = await dispatch(getWallet(walletName, false));
    return answer.kind === 'success' && answer.params ? answer : noAnswer;
  });

  return {
    minOutput: details && toPlain(details.min_output),
    minInput: toPlain(details?.min_input),
    tradeAddress: details && (details.currentWalletAdress ?? ''),
    isUnanswered: isDue && status === 'unanswered',
  };
}
