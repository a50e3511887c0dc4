import { countDigitsForCourse, trimSeparator } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';

/** A rate with the decimals that its size asks for. */
export const formatRate = (rate: Numeric): string => trimSeparator(rate, countDigitsForCourse(rate));
