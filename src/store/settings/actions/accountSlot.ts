import { selectAccountId } from '../../selectors';
import type { RootState } from '../../types';

/**
 * For a record of the account that several screens read. An older read, whose late answer would undo what has been
 * bought or set since, gets the newer one's answer instead.
 */
export const accountSlot = (record: string, state: RootState) => ({
  slot: `settings/${record}`,
  id: String(selectAccountId(state)),
});
