import { removeDuplicate } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';

import type { DealListItem, DealStatus, DealType } from './dealRecords';

/** The service writes ids and codes as numbers or as texts. */
export const withNumericTerms = <Terms extends Pick<DealListItem, 'type' | 'status' | 'offer_user_id'>>(
  terms: Terms,
): Terms => ({
  ...terms,
  type: Number(terms.type) as DealType,
  status: Number(terms.status) as DealStatus,
  offer_user_id: Number(terms.offer_user_id),
});

const toListItem = (entry: DealListItem): DealListItem => ({
  ...withNumericTerms(entry),
  id: Number(entry.id),
  users: { ...entry.users },
});

/** A list with one more page. Deals move between pages while the user reads, and an empty page ends the list. */
export const joinDealPage = (held: DealListItem[], entries: DealListItem[], page: number, lastPage: Numeric) => ({
  list: removeDuplicate(page === 1 ? [] : held, entries.map(toListItem), 'id'),
  lastPage: (entries.length > 0 && Number(lastPage)) || page,
});
