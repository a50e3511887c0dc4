import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { CheckMark } from '@/components/inputs/CheckBox';
import { BodyText } from '@/components/typography/texts';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { FilteredList, type Pages } from '../components/FilteredList';
import type { DealListItem, MyDealsFilters } from '../state/deals/dealRecords';
import { Deal } from './Deal';
import { isNarrowed } from './filterRules';

type Props = {
  userId: number;
  pages: Pages<DealListItem>;
  filters: MyDealsFilters;
  onToggleAttention: () => void;
  onOpenFilter: () => void;
};

export function Deals({ userId, pages, filters, onToggleAttention, onOpenFilter }: Props) {
  const t = useTranslate();

  return (
    <FilteredList
      testID="my-deals"
      pages={pages}
      switches={
        <Touchable
          adjoins
          role="checkbox"
          aria-checked={filters.attention}
          onPress={onToggleAttention}
          style={styles.attention}
        >
          <BodyText style={styles.attentionText}>{t('deals.requiringAttention')}</BodyText>
          <CheckMark checked={filters.attention} />
        </Touchable>
      }
      isNarrowed={isNarrowed(filters)}
      onOpenFilter={onOpenFilter}
      renderListItem={({ item }) => <Deal deal={item} userId={userId} />}
      maxToRenderPerBatch={2}
      outdatedText={t('added.listNotRefreshed')}
      emptyText={t('deals.youHaveNoDeals')}
    />
  );
}

const styles = StyleSheet.create({
  attention: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: width(8),
    minHeight: 44,
    paddingHorizontal: width(16),
  },
  attentionText: { flexShrink: 1 },
});
