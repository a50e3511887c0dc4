import { StyleSheet, View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { FilterButton } from '@/components/buttons/FilterButton';
import { Touchable } from '@/components/buttons/Touchable';
import { CheckMark } from '@/components/inputs/CheckBox';
import { List } from '@/components/lists/List';
import { BodyText } from '@/components/typography/texts';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import type { MyDealsFilters } from '../state/deals/dealRecords';
import { Deal } from './Deal';
import { isNarrowed } from './filterRules';
import type { DealPages } from './useDealPages';

type Props = {
  userId: number;
  pages: DealPages;
  filters: MyDealsFilters;
  onToggleAttention: () => void;
  onOpenFilter: () => void;
};

export function Deals({ userId, pages, filters, onToggleAttention, onOpenFilter }: Props) {
  const t = useTranslate();

  return (
    <View style={styles.screen}>
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
      <View style={styles.bar}>
        <Touchable
          adjoins
          role="checkbox"
          aria-checked={filters.attention}
          onPress={onToggleAttention}
          style={[styles.control, styles.attention]}
        >
          <BodyText>{t('deals.requiringAttention')}</BodyText>
          <CheckMark checked={filters.attention} />
        </Touchable>
        <FilterButton isActive={isNarrowed(filters)} onPress={onOpenFilter} style={styles.control} />
      </View>
      <List
        testID="my-deals"
        data={pages.deals}
        renderListItem={({ item }) => <Deal deal={item} userId={userId} />}
        initialNumToRender={5}
        maxToRenderPerBatch={2}
        isLoadingMore={pages.isLoading}
        hasFailed={pages.hasFailed}
        onRefresh={pages.onRefresh}
        onLoadMore={pages.onLoadMore}
        emptyText={t('deals.youHaveNoDeals')}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: width(16) },
  control: { paddingHorizontal: width(16) },
  attention: { flexDirection: 'row', alignItems: 'center', gap: width(8), minHeight: 44 },
  list: { paddingHorizontal: width(16) },
});
