// Where the seller wants to be paid: to one of the saved requisites, or to details typed by hand.
import type { BankDetails } from '../state/offerRecords';

export type RequisitesChoice = {
  isNotByHand: boolean;
  requisitesId: number | null;
  number: string;
  description: string;
};

export const emptyRequisitesChoice: RequisitesChoice = {
  isNotByHand: true,
  requisitesId: null,
  number: '',
  description: '',
};

/** Undefined until they have been read. */
export type SavedRequisites = readonly { id: number; name?: string }[] | undefined;

const SHORTEST = 3;
const LONGEST = { number: 19, description: 90 };

/** Who has saved none always types. */
export const isTypedByHand = (choice: RequisitesChoice, saved: SavedRequisites): boolean =>
  !choice.isNotByHand || saved?.length === 0;

/** Too short or too long. A field that holds only blanks is empty, and not invalid. */
export function isDetailInvalid(choice: RequisitesChoice, field: keyof typeof LONGEST): boolean {
  const { length } = choice[field].trim();
  return length > 0 && (length < SHORTEST || length > LONGEST[field]);
}

/** What is sent for the choice; nothing while it is incomplete or invalid. */
export function bankDetailsOf(choice: RequisitesChoice, saved: SavedRequisites): BankDetails | undefined {
  if (!isTypedByHand(choice, saved)) {
    const chosen = saved?.find(({ id }) => id === choice.requisitesId);
    return chosen && { bankAccountId: chosen.id };
  }
  const bankAccountNumber = choice.number.trim() || undefined;
  const bankAccountDescription = choice.description.trim() || undefined;
  const isInvalid = isDetailInvalid(choice, 'number') || isDetailInvalid(choice, 'description');
  return isInvalid || !(bankAccountNumber || bankAccountDescription)
    ? undefined
    : { bankAccountNumber, bankAccountDescription };
}

/** The details as the user knows them: a saved one by its name, others as typed. */
export const bankDetailsText = (details: BankDetails | undefined, saved: SavedRequisites): string =>
  saved?.find(({ id }) => id === details?.bankAccountId)?.name ??
  [details?.bankAccountNumber, details?.bankAccountDescription].filter(Boolean).join(', ');
