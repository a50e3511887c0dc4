import { isRecord } from '../api/answer';

const isNumbered = (value: unknown): value is object =>
  isRecord(value) && Object.keys(value).every((key) => /^\d+$/.test(key));

/** A list of the service, which may write an empty one as null and one with a gap as an object. Undefined for no list. */
export function toList(value: unknown): unknown[] | undefined {
  if (value === null) return [];
  return Array.isArray(value) || isNumbered(value) ? Object.values(value) : undefined;
}

/** The same for records, without whatever else is among them. Undefined as well if it holds nothing else. */
export function toRecords<Entry>(value: readonly Entry[] | null | undefined): Entry[] | undefined;
export function toRecords<Entry>(value: unknown): Entry[] | undefined;
export function toRecords<Entry>(value: unknown): Entry[] | undefined {
  const entries = toList(value);
  const records = entries?.filter(isRecord) as Entry[] | undefined;
  return entries?.length && !records?.length ? undefined : records;
}
