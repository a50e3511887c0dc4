import { balances } from './balances';
import { deals } from './deals';
import { feedTools } from './feedTools';
import { moratorium } from './moratorium';
import { prices } from './prices';
import { profiles } from './profiles';
import { service } from './service';

/** Seeds run in this order. */
export const modules = [
  // One a line.
  service,
  balances,
  prices,
  deals,
  profiles,
  moratorium,
  feedTools,
] as const;
