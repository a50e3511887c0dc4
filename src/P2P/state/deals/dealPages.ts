import { removeDuplicate } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';
import { toFlag } from '@/core/helpers/toFlag';
import { toRecords } from '@/core/helpers/toList';

import type { DealListItem, DealStatus, DealType } from './dealRecords';

/** The service writes ids and codes as numbers or as texts. */
export const readTerms = <Terms extends Pick<DealListItem, 'type' | 'status' | 'offer_user_id' | 'payment_method'>>(
  terms: Terms,
): Terms => ({
  ...terms,
  payment_method: { ...terms.payment_method, type: { ...terms.payment_method?.type } },
  type: Number(terms.type) as DealType,
  status: Number(terms.status) as DealStatus,
  offer_user_id: Number(terms.offer_user_id),
});

/** The parties by their ids. PHP writes a list of nobody as an empty array. */
export const readParties = <Party extends { online: boolean }>(users: Record<string, Party> | null) =>
  Object.fromEntries(
    Object.entries(users ?? {}).map(([id, party]) => [id, { ...party, online: toFlag(party?.online) }]),
  );

const readListItem = (entry: DealListItem): DealListItem => ({
  ...readTerms(entry),
  id: Number(entry.id),
  users: readParties(entry.users),
  history: toRecords(entry.history),
});

/** A list with one more page. Deals move between pages while the user reads, and an empty page ends the list. */
export const joinDealPage = (held: DealListItem[], entries: DealListItem[], page: number, lastPage: Numeric) => ({
  list: removeDuplicate(held, entries, 'id'),
  lastPage: (entries.length > 0 && Number(lastPage)) || page,
});

type PageReply = { list: DealListItem[]; max_page?: Numeric; maxPage?: Numeric } | null;

export function readDealPage(reply: PageReply, page: number) {
  const list = toRecords(reply?.list)?.map(readListItem);
  return list && { list, page, lastPage: reply?.maxPage ?? reply?.max_page ?? page };
}
