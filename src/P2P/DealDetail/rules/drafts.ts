// What the user chooses and types on a deal's screen before it is sent.
import { emptyRequisitesChoice, type RequisitesChoice, type SavedRequisites } from '../../rules/requisitesChoice';
import type { DealReview } from '../../state/deals/dealRecords';

/**
 * What the seller has `touched`, completed from the saved requisites. These load again and again, which must never
 * put another account in place of one that was chosen or typed.
 */
export function requisitesChoiceOf(touched: Partial<RequisitesChoice>, saved: SavedRequisites): RequisitesChoice {
  const chosen = saved?.find(({ id }) => id === touched.requisitesId) ?? saved?.[0];
  return { ...emptyRequisitesChoice, ...touched, requisitesId: chosen?.id ?? null };
}

export type ReviewDraft = Pick<DealReview, 'rate' | 'review'>;

export const emptyReview: ReviewDraft = { rate: 1, review: '' };

const LONGEST_REVIEW = 1000;

/** Below zero for a text that is too long. */
export const charactersLeft = (review: string): number => LONGEST_REVIEW - review.trim().length;
