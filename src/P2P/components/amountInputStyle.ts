import { height } from '@/core/config';

/** As high as the pickers beside it, also on a small phone. */
export const amountInputStyle = { height: Math.max(44, height(45)) };
