/*
 * Puts a draft's destination to the service and joins the results into one judgement. The general
 * check serves all coins; coins on the ZOR network get a second one that also depends on where the
 * coins come from. Both include `checkRound` in their subject, so a new round asks again.
 */
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { isOnZorNetwork } from '../../rules/addressFormat';
import { checkAddress, checkZORAddress } from '../../state/addresses/addressesActions';
import { selectCheckedFees } from '../../state/selectors';
import { type Destination, isWorthChecking, judgeDestination } from './destination';
import { destinationOf, type Draft, isFromStructure } from './draft';
import { noAnswer, useServiceCheck } from './useServiceCheck';

/** Has the service check the draft's destination. `tradeAddress` is undefined until the coin's details have come. */
export function useDestination(draft: Draft, tradeAddress: string | undefined): Destination {
  const dispatch = useAppDispatch();
  const { walletName, checkRound } = draft;
  const address = destinationOf(draft);
  const isDue = isWorthChecking(draft);

  const general = useServiceCheck([walletName, address, checkRound], isDue && draft.focus !== 'address', async () => {
    const answer = await dispatch(checkAddress(walletName, address));
    return answer.kind === 'success' && !answer.params ? noAnswer : answer;
  });
  // The fees are read from the store by coin and address, not taken from the check's answer.
  const fees = useAppSelector((state) => selectCheckedFees(state, walletName, address));

  const hasZorCheck = isOnZorNetwork(walletName);
  const source = isFromStructure(draft) ? draft.selectedStructureAddress : tradeAddress;
  // The empty string just fills the subject: without a known source the request isn't made.
  const zor = useServiceCheck(
    [walletName, address, source ?? '', checkRound],
    isDue && hasZorCheck && source !== undefined,
    () => dispatch(checkZORAddress(walletName, address, source)),
  );

  return judgeDestination(draft, { general, fees, zor: hasZorCheck ? zor : undefined });
}
