import { height } from '@/core/config';

/** Of the amounts and rates of offers and deals. */
export const amountInputStyle = { height: height(45) };
