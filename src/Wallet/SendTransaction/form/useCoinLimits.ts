import { toPlain } from '@/core/decimal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectWalletDetails } from '../../state/selectors';
import { getWallet } from '../../state/walletActions';
import type { Draft } from './draft';
import { useServiceCheck } from './useServiceCheck';

/** The open coin's limits and trade address. Where the screen before has not got them, they are loaded here. */
export function useCoinLimits({ walletName, checkRound }: Draft) {
  const dispatch = useAppDispatch();
  const details = useAppSelector(selectWalletDetails);
  const { status } = useServiceCheck([walletName, checkRound], !details, () => dispatch(getWallet(walletName, false)));

  return {
    minOutput: details && toPlain(details.min_output),
    minInput: toPlain(details?.min_input),
    tradeAddress: details && (details.currentWalletAdress ?? ''),
    isUnanswered: !details && status === 'unanswered',
  };
}
