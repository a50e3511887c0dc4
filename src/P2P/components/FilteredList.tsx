import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { FilterButton } from '@/components/buttons/FilterButton';
import { List, type ListProps } from '@/components/lists/List';
import { width } from '@/core/config';

/** The pages of a list that have been received, and the ways to ask for more. */
export type Pages<Item> = {
  rows: readonly Item[];
  isBusy: boolean;
  hasFailed: boolean;
  failureReason?: string;
  onRefresh: () => void;
  onLoadMore: () => void;
};

type Props<Item> = Omit<ListProps<Item>, 'data' | 'isLoading' | 'isLoadingMore' | keyof Pages<Item>> & {
  pages: Pages<Item>;
  /** Stand at the left of the filter button. */
  switches?: ReactNode;
  isNarrowed: boolean;
  onOpenFilter: () => void;
};

/** A tab of a coin's screen: the banners, a bar with the filter button, and the cards. */
export function FilteredList<Item>(props: Props<Item>) {
  const { pages, switches, isNarrowed, onOpenFilter, contentContainerStyle, ...list } = props;
  return (
    <View style={styles.screen}>
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
      <View style={styles.bar}>
        {switches}
        <FilterButton isActive={isNarrowed} onPress={onOpenFilter} style={styles.filter} />
      </View>
      <List
        initialNumToRender={5}
        {...list}
        data={pages.rows}
        isLoadingMore={pages.isBusy}
        hasFailed={pages.hasFailed}
        failureReason={pages.failureReason}
        onRefresh={pages.onRefresh}
        onLoadMore={pages.onLoadMore}
        contentContainerStyle={[styles.list, contentContainerStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { flexDirection: 'row', paddingHorizontal: width(16) },
  filter: { marginLeft: 'auto', paddingHorizontal: width(16) },
  list: { paddingHorizontal: width(16) },
});
