import { Colors } from '@/components/theme/Colors';

/** The three rates of a review. */
export const moods = [
  { rate: 1, iconName: 'mood-laugh', color: Colors.GREEN, name: 'added.reviewPositive' },
  { rate: 2, iconName: 'mood-flat', color: Colors.YELLOW, name: 'added.reviewNeutral' },
  { rate: 3, iconName: 'mood-frown', color: Colors.ERROR, name: 'added.reviewNegative' },
] as const;
