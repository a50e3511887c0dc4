import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { RadioMark } from '@/components/inputs/RadioRow';
import { BodyText } from '@/components/typography/texts';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import type { ReviewFilter } from '../state/records';
import { reviewsStyles as styles } from './reviewsStyles';

const filters = [
  ['', 'profile.all'],
  [1, 'profile.good'],
  [2, 'profile.medium'],
  [3, 'profile.badly'],
] as const;

type Props = { active: ReviewFilter; disabled: boolean; onChoose: (filter: ReviewFilter) => void };

export function ReviewFilters({ active, disabled, onChoose }: Props) {
  const t = useTranslate();

  return (
    <View role="radiogroup" aria-label={t('profile.reviews')} style={styles.filters}>
      {filters.map(([filter, label]) => (
        <Touchable
          key={label}
          adjoins
          role="radio"
          aria-checked={filter === active}
          disabled={disabled || filter === active}
          onPress={() => onChoose(filter)}
          style={styles.filter}
        >
          <BodyText numberOfLines={1} style={styles.filterLabel}>
            {t(label)}
          </BodyText>
          <RadioMark checked={filter === active} size={2 * Math.round(width(9))} />
        </Touchable>
      ))}
    </View>
  );
}
