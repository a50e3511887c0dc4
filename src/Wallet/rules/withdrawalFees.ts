// What a withdrawal costs, and the largest one that a balance allows. Every result is cut, never rounded.
import { countDigitsForCcy, trimNumber } from '@/core/appHelpers';
import { add, divide, isGreater, isLess, isNumeric, isZero, max, min, multiply, subtract } from '@/core/decimal';

import type { CheckedFees } from '../state/addresses/addressRecords';

export const noFees: CheckedFees = {
  isVordaAddress: false,
  offchainCommission: '0',
  onchainCommission: '0',
  profit: '0',
};

/** The PZM network takes half a percent of the amount, but no less and no more than these fees. */
const prizm = { rate: '0.005', leastFee: '0.05', greatestFee: '10', bandStart: '10', bandEnd: '2000' };

const cutToCoin = (amount: string, ticker: string): string => trimNumber(amount, countDigitsForCcy(ticker));

const followsPrizmScale = (ticker: string, fees: CheckedFees): boolean => ticker === 'PZM' && !fees.isVordaAddress;

const flatFee = (fees: CheckedFees): string => (fees.isVordaAddress ? fees.offchainCommission : fees.onchainCommission);

/** The network's fee, or the off-chain fee for a destination inside the service. */
export function calculateNetworkCommission(ticker: string, sum: string, fees: CheckedFees): string {
  if (!followsPrizmScale(ticker, fees)) return flatFee(fees);
  if (!isNumeric(sum)) return '0';
  return min(max(cutToCoin(multiply(sum, prizm.rate), ticker), prizm.leastFee), prizm.greatestFee);
}

/** What follows a network fee that is the half percent. */
export const percentNoteOf = (ticker: string, sum: string): string =>
  ticker === 'PZM' && !isLess(sum, prizm.bandStart) && !isGreater(sum, prizm.bandEnd) ? ' (0.5%)' : '';

/** What leaves the balance: the amount and both fees. No amount costs nothing. */
export const calculateFinalSum = (ticker: string, sum: string, fees: CheckedFees): string =>
  isZero(sum) ? '0' : cutToCoin(add(sum, calculateNetworkCommission(ticker, sum, fees), fees.profit), ticker);

/** The PZM scale read backwards: the amount that, with its network fee, uses up `base`. */
function calculateSumForWithDrawAllPrizm(base: string): string {
  if (!isGreater(base, add(prizm.bandStart, prizm.leastFee))) return subtract(base, prizm.leastFee);
  if (isLess(base, add(prizm.bandEnd, prizm.greatestFee))) return divide(base, add(1, prizm.rate));
  return subtract(base, prizm.greatestFee);
}

/** The amount that "Withdraw All" fills in. A structure address always offers its whole balance. */
export function calculateWithdrawAll(
  ticker: string,
  balance: string,
  fees: CheckedFees,
  fromStructure = false,
): string {
  if (fromStructure) return balance;
  const base = subtract(balance, fees.profit);
  const sum = followsPrizmScale(ticker, fees) ? calculateSumForWithDrawAllPrizm(base) : subtract(base, flatFee(fees));
  return max(cutToCoin(sum, ticker), 0);
}

/** Whether the balance is more than the fees of the smallest transfer. */
export const coversFees = (ticker: string, balance: string, minInput: string, fees: CheckedFees): boolean =>
  isGreater(balance, add(fees.profit, calculateNetworkCommission(ticker, cutToCoin(minInput, ticker), fees)));
