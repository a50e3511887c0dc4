/*
 * Pairs each transaction tone with a strong and a light colour; the `Record` type makes a tone
 * without a pair a compile error.
 */
import { Colors } from '@/components/theme/Colors';

import type { TransactionTone } from '../rules/transactionSummary';

export const toneColors: Record<TransactionTone, { strong: string; light: string }> = {
  incoming: { strong: Colors.GREEN, light: Colors.HONEYDEW },
  outgoing: { strong: Colors.ERROR, light: Colors.PINK_LAVENDER },
  neutral: { strong: Colors.SECONDARY_TEXT_COLOR, light: Colors.BACKGROUND },
};
