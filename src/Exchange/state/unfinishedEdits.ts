// A change of an order is a cancellation and a new order, and the application can be ended between the two. So each
// change is noted on the device, and the note stays until its user has learnt what came of it.
import { isRecord } from '@/core/api/answer';
import { deviceStorage } from '@/core/deviceStorage';
import { EventObserver } from '@/core/helpers/EventObserver';
import { otherTabs } from '@/platform/otherTabs';

import type { ExchangeOrder } from './records';

export type EditNote = Pick<ExchangeOrder, 'id' | 'pairName'>;

const keyOf = (accountId: number) => `unfinishedOrderEdits_${accountId}`;
const turnOf = (orderId: number) => `orderEdit_${orderId}`;

const runningIds = new Set<number>();
const changes = new EventObserver();
// Each write starts from what the one before it has stored.
let written: Promise<unknown> = Promise.resolve();

const isNote = (value: unknown): value is EditNote =>
  isRecord(value) && typeof value.id === 'number' && typeof value.pairName === 'string';

async function readNotes(accountId: number): Promise<EditNote[]> {
  try {
    const stored: unknown = JSON.parse((await deviceStorage.getItem(keyOf(accountId))) || '[]');
    return Array.isArray(stored) ? stored.filter(isNote) : [];
  } catch {
    return [];
  }
}

function rewrite(accountId: number, droppedIds: number[], added: EditNote[] = []): void {
  written = written
    .then(async () => {
      const notes = [...(await readNotes(accountId)).filter(({ id }) => !droppedIds.includes(id)), ...added];
      const key = keyOf(accountId);
      await (notes.length > 0 ? deviceStorage.setItem(key, JSON.stringify(notes)) : deviceStorage.removeItem(key));
    })
    .catch(() => undefined);
}

export const unfinishedEdits = {
  /** Gives the function that ends the change. Unless the user has been told its outcome, the note stays. */
  begin(accountId: number, { id, pairName }: EditNote) {
    runningIds.add(id);
    rewrite(accountId, [id], [{ id, pairName }]);
    let endTurn = () => {};
    const turn = new Promise<void>((resolve) => (endTurn = resolve));
    void otherTabs.inTurn(turnOf(id), () => turn);
    return (isTold: boolean): void => {
      runningIds.delete(id);
      if (isTold) rewrite(accountId, [id]);
      void written.then(endTurn);
      if (!isTold) changes.broadcast();
    };
  },

  /** The changes that have ended, or were cut off, without a word to the user. */
  async untold(accountId: number): Promise<EditNote[]> {
    await written;
    const noted = (await readNotes(accountId)).filter(({ id }) => !runningIds.has(id));
    // What still runs in another tab is not cut off, and its user must not be sent to place the order again.
    await Promise.all(noted.map(({ id }) => otherTabs.inTurn(turnOf(id), async () => undefined)));
    await written;
    const leftIds = new Set((await readNotes(accountId)).map(({ id }) => id));
    return noted.filter(({ id }) => leftIds.has(id));
  },

  forget: (accountId: number, notes: EditNote[]): void =>
    rewrite(
      accountId,
      notes.map(({ id }) => id),
    ),

  onUntold: changes.subscribe,
};
