import { isGreater, isLess, isPositive } from '@/core/decimal';

import { settleAmount } from '../../rules/settleAmount';
import { calculateFinalSum, calculateNetworkCommission, noFees } from '../../rules/withdrawalFees';
import type { DataCheckingParams } from '../../state/withdrawalRecords';
import type { Destination } from './destination';
import { destinationOf, type Draft, isFromStructure } from './draft';
import type { KeyStatus } from './usePublicKey';

/** What the service has said, and what the account allows. */
export type Circumstances = {
  destination: Destination;
  keyStatus: KeyStatus;
  /** Undefined, like the next two, until it has been read. */
  availableBalance?: string;
  minOutput?: string;
  tradeAddress?: string;
  isBarredByMoratorium: boolean;
  currency: string;
  dollarCourse: string;
};

function particularsOf(draft: Draft, isVordaAddress: boolean, tradeAddress?: string) {
  switch (draft.walletName) {
    case 'PZM':
      return { isVordaAddress };
    case 'ZOR':
      return {
        isTradeBalanceZOR: !isFromStructure(draft),
        kelmAddress: draft.selectedStructureAddress,
        currentWalletTradeAddress: tradeAddress,
      };
    default:
      return { isVordaAddress, networkFeePriority: draft.networkFeePriority };
  }
}

/** The amount as it will be sent, and what it takes from the balance. Fees that are not known yet count as none. */
export function costOf({ walletName, sum: typed }: Draft, { destination, availableBalance }: Circumstances) {
  const sum = settleAmount(walletName, typed);
  const finalSum = calculateFinalSum(walletName, sum, destination.fees ?? noFees);
  const isNotEnoughMoney = availableBalance !== undefined && isGreater(finalSum, availableBalance);
  return { sum, finalSum, isNotEnoughMoney };
}

/** The withdrawal as it goes to the data check; undefined while anything stands in its way. */
export function prepareWithdrawal(draft: Draft, circumstances: Circumstances): DataCheckingParams | undefined {
  const { destination, keyStatus, availableBalance, minOutput, currency, dollarCourse } = circumstances;
  const { walletName } = draft;
  const { fees } = destination;
  if (!fees || availableBalance === undefined || minOutput === undefined || draft.focus === 'address') return undefined;
  if (circumstances.isBarredByMoratorium || keyStatus === 'waiting' || keyStatus === 'mismatching') return undefined;

  const { sum, finalSum, isNotEnoughMoney } = costOf(draft, circumstances);
  if (!isPositive(sum) || isLess(sum, minOutput) || isNotEnoughMoney) return undefined;

  return {
    walletName,
    address: destinationOf(draft),
    sum,
    networkCommission: calculateNetworkCommission(walletName, sum, fees),
    platformCommission: fees.profit,
    finalSum,
    publicMessage: draft.publicMessage.trim(),
    publicKey: walletName === 'PZM' ? draft.publicKey.trim() : '',
    minOutput,
    currency,
    dollarCourse,
    ...particularsOf(draft, fees.isVordaAddress, circumstances.tradeAddress),
  };
}
