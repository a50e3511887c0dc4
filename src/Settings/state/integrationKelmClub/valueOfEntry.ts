import type { KelmAddressEntry } from '../records';

/** What an entry is known and linked by. */
export const valueOfEntry = (entry: KelmAddressEntry): string => (entry.is_trusted ? entry.address : entry.wallet_zor);
