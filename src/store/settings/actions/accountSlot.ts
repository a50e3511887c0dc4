import { selectAccountId } from '../../selectors';
import type { RootState } from '../../types';

/** For a record of the account that several screens read: who has asked first gets the newest answer too. */
export const accountSlot = (record: string, state: RootState) => ({
  slot: `settings/${record}`,
  id: String(selectAccountId(state)),
});
