// How the format of an address and the service's checks add up to one verdict.
import { fieldError } from '@/core/api/answer';

import { isOnZorNetwork, isWellFormedAddress } from '../../rules/addressFormat';
import { noFees } from '../../rules/withdrawalFees';
import type { CheckedFees } from '../../state/addresses/addressRecords';
import { destinationOf, type Draft } from './draft';
import type { Verdict } from './useServiceCheck';

/** Fees exist only for a destination that has been accepted. */
export type Destination =
  | { status: 'accepted'; fees: CheckedFees }
  | { status: 'invalid'; serviceText?: string; fees?: undefined }
  | { status: 'empty' | 'editing' | 'checking' | 'unanswered'; fees?: undefined };

type Checks = {
  general: Verdict;
  /** Those that the general check named for this very destination. */
  fees?: CheckedFees;
  /** For ZOR and ZAZ only. */
  zor?: Verdict;
};

/** A scanned ZOR or ZAZ address need not have the form of a typed one. */
export const isWorthChecking = (draft: Draft): boolean =>
  isWellFormedAddress(draft.walletName, draft.address) ||
  (draft.checkQR && isOnZorNetwork(draft.walletName) && destinationOf(draft) !== '');

export function judgeDestination(draft: Draft, { general, fees, zor }: Checks): Destination {
  if (!destinationOf(draft)) return { status: 'empty' };
  if (!isWorthChecking(draft)) return { status: 'invalid' };

  const isLeftToZorCheck = !isWellFormedAddress(draft.walletName, draft.address);
  if (zor?.status === 'refused') return { status: 'invalid', serviceText: fieldError(zor.rejection, 'address') };
  if (general.status === 'refused' && !isLeftToZorCheck) return { status: 'invalid' };

  const statuses = [general.status, zor?.status];
  if (statuses.includes('unanswered')) return { status: 'unanswered' };
  if (statuses.includes('waiting')) return { status: draft.focus === 'address' ? 'editing' : 'checking' };
  if (general.status === 'refused') return { status: 'accepted', fees: noFees };
  return fees ? { status: 'accepted', fees } : { status: 'unanswered' };
}

/** Nothing speaks against the address so far. */
export const isValidAddress = ({ status }: Destination): boolean => status !== 'empty' && status !== 'invalid';
