/** A row is known by its record's id, and by its position where the record has none. */
export function rowKey(record: unknown, index: number): string {
  const id = typeof record === 'object' && record !== null && 'id' in record ? record.id : undefined;
  return typeof id === 'string' || typeof id === 'number' ? `id-${id}` : `key-${index}`;
}
