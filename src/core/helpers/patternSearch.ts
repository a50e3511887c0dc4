/** The search is a pattern. Without these characters it is always a valid one, and never a slow one. */
export const cleanPatternSearch = (text: string): string => text.replace(/[*()+?<>{}[\]\\/]/g, '');

/** The records of which one of the texts matches, in either case. */
export function searchByPattern<T>(
  records: readonly T[],
  search: string,
  textsOf: (record: T) => (string | null | undefined)[],
): T[] {
  const pattern = new RegExp(cleanPatternSearch(search).trim().toUpperCase());
  return records.filter((record) => textsOf(record).some((text) => pattern.test((text ?? '').toUpperCase())));
}
