import { searchByPattern } from '@/core/helpers/patternSearch';

import type { Requisite, RequisiteFields } from '../state/records';

export type RequisiteField = keyof RequisiteFields;

const SHORTEST = 3;
const longest = { name: 60, number: 19, description: 90 };

export const allowedLength = (field: RequisiteField): string => `${SHORTEST}-${longest[field]}`;

export function hasAllowedLength(field: RequisiteField, text: string): boolean {
  const { length } = text.trim();
  return length >= SHORTEST && length <= longest[field];
}

/** What is sent, or undefined while it can't be: a name and at least one part, and no part of blanks only. */
export function fieldsToSend({ name, number, description }: RequisiteFields): RequisiteFields | undefined {
  const isComplete =
    hasAllowedLength('name', name) &&
    (number !== '' || description !== '') &&
    (number === '' || hasAllowedLength('number', number)) &&
    (description === '' || hasAllowedLength('description', description));
  return isComplete ? { name: name.trim(), number: number.trim(), description: description.trim() } : undefined;
}

export const searchRequisites = (requisites: readonly Requisite[], search: string): Requisite[] =>
  searchByPattern(requisites, search, ({ name, description, number }) => [name, description, number]);
