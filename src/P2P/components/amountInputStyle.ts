import { height } from '@/core/config';

/** On a small phone as high as the pickers beside it. */
export const amountInputStyle = { height: Math.max(44, height(45)) };
