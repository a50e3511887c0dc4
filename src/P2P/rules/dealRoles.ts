// A deal's type is the side of the user who opened it; the owner of the offer is on the other side.
import type { DealListItem, DealOrder, DealType } from '../state/deals/dealRecords';

export const OPENER_BUYS = 1 as DealType;
export const OPENER_SELLS = 2 as DealType;

/** A party without a name goes by its id. */
export const partyName = (id: number, party: { name?: string } | undefined): string => party?.name || `ID ${id}`;

type DealRoles = { iBuyer: boolean; bayerUserId: number; sellerUserId: number };

/** Who is who in a full deal. Undefined for a viewer who is no party to it. */
export function rolesInDeal(
  { type, user_id: opener, offer_user_id: owner }: Pick<DealOrder, 'type' | 'user_id' | 'offer_user_id'>,
  viewerId: number | null,
): DealRoles | undefined {
  if (viewerId !== opener && viewerId !== owner) return undefined;
  const [bayerUserId, sellerUserId] = type === OPENER_BUYS ? [opener, owner] : [owner, opener];
  return { iBuyer: viewerId === bayerUserId, bayerUserId, sellerUserId };
}

/** Who is who in an entry of a list, which doesn't name the opener. Its `users` may lack the counterpart. */
export function rolesInListItem(
  { type, offer_user_id: owner, users }: Pick<DealListItem, 'type' | 'offer_user_id' | 'users'>,
  viewerId: number,
) {
  const iBuyer = (owner === viewerId) !== (type === OPENER_BUYS);
  const key = Object.keys(users).find((id) => id !== String(viewerId));
  const counterpartId = key === undefined ? (owner === viewerId ? undefined : owner) : Number(key);
  return {
    iBuyer,
    counterpartId,
    counterpart: key === undefined ? undefined : users[key],
    // No user has the id 0.
    sellerUserId: iBuyer ? (counterpartId ?? 0) : viewerId,
  };
}
