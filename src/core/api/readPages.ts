import type { Numeric } from '../decimal';
import type { Answer } from './answer';

type Page<Row> = { list: Row[]; lastPage?: Numeric };

/**
 * Reads the pages from `first` to `last`. A list that changes is read again as far as it is held, and exchanged at once:
 * its rows must not move away under a finger. `found` is what `pageOf` makes of the last page, with the rows of all.
 */
export async function readPages<Payload, Row, Found extends Page<Row>>(
  first: number,
  last: number,
  get: (page: number) => Promise<Answer<Payload>>,
  pageOf: (payload: Payload, page: number) => (Found & Page<Row>) | undefined,
): Promise<{ answer: Answer<Payload>; found?: Found }> {
  const list: Row[] = [];
  for (let page = first; ; page++) {
    const answer = await get(page);
    const found = answer.kind === 'success' ? pageOf(answer.params, page) : undefined;
    if (!found) return { answer };
    list.push(...found.list);
    const isEnd = page >= last || page >= (Number(found.lastPage) || 0) || found.list.length === 0;
    if (isEnd) return { answer, found: { ...found, list } };
  }
}
