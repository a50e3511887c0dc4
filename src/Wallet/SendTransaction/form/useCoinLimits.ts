import { useCurrent } from '@/components/hooks/useCurrent';
import { toPlain } from '@/core/decimal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectWalletDetails } from '../../state/selectors';
import { getWallet } from '../../state/wallet/walletActions';
import { noAnswer, useServiceCheck } from './useServiceCheck';

/** The open coin's limits and trade address. Where the screen before has not got them, they are loaded here. */
export function useCoinLimits(walletName: string) {
  const dispatch = useAppDispatch();
  const details = useAppSelector(selectWalletDetails);
  // Nothing can be sent without them, so whatever the service says, it is asked until they are there.
  const { status } = useServiceCheck([walletName], !details, async () => {
    const answer = await dispatch(getWallet(walletName, false));
    return answer.kind === 'success' && answer.params ? answer : noAnswer;
  });
  useCurrent((isAgain) => isAgain && details && dispatch(getWallet(walletName, false)));

  return {
    minOutput: details && toPlain(details.min_output),
    minInput: toPlain(details?.min_input),
    tradeAddress: details && (details.currentWalletAdress ?? ''),
    isUnanswered: !details && status === 'unanswered',
  };
}
