import { type Answer, isRecordList } from '@/core/api/answer';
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
  list: removeDuplicate(held, entries.map(toListItem), 'id'),
  lastPage: (entries.length > 0 && Number(lastPage)) || page,
});

type PageReply = { list: DealListItem[]; max_page?: Numeric; maxPage?: Numeric } | null;

/**
 * Reads the pages from `first` to `last`. A list that changes is read again as far as it is held, and exchanged at once:
 * its rows must not move away under a finger.
 */
export async function readDealPages<Reply extends PageReply>(
  first: number,
  last: number,
  get: (page: number) => Promise<Answer<Reply>>,
) {
  const list: DealListItem[] = [];
  for (let page = first; ; page++) {
    const answer = await get(page);
    if (answer.kind !== 'success' || !answer.params || !isRecordList(answer.params.list)) return { answer };
    const { list: entries, max_page, maxPage = max_page ?? page } = answer.params;
    list.push(...entries);
    if (page >= last || page >= Number(maxPage) || entries.length === 0)
      return { answer, found: { list, lastPage: maxPage, page } };
  }
}
