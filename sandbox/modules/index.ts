import { balances } from './balances';
import { feedTools } from './feedTools';
import { moratorium } from './moratorium';
import { service } from './service';

/** Seeds run in this order. */
export const modules = [
  // One a line.
  service,
  balances,
  moratorium,
  feedTools,
] as const;
