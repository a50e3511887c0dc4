import { StyleSheet, View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { FilterButton } from '@/components/buttons/FilterButton';
import { IconButton } from '@/components/buttons/IconButton';
import { List } from '@/components/lists/List';
import { Colors } from '@/components/theme/Colors';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import type { MyOffersFilters } from '../state/offerRecords';
import { MyOffer } from './MyOffer';
import type { MyOfferPages } from './useMyOfferPages';

type Props = {
  pages: MyOfferPages;
  filters: MyOffersFilters;
  isMoratorium: boolean;
  canSwitchAll: boolean;
  isBusy: boolean;
  onStartAll: () => void;
  onStopAll: () => void;
  onOpenFilterModal: () => void;
};

const isNarrowed = ({ number, type, status, paymentMethod, paymentType }: MyOffersFilters) =>
  !!number || type !== '' || status !== '' || paymentMethod.length > 0 || paymentType.length > 0;

export function MyOffers(props: Props) {
  const { pages, filters, isMoratorium } = props;
  const t = useTranslate();
  const switchProps = { adjoins: true, size: 26, disabled: props.isBusy, style: styles.switchAll };

  return (
    <View style={styles.screen}>
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
      <View style={styles.bar}>
        {props.canSwitchAll && (
          <>
            <IconButton
              {...switchProps}
              iconName="stop-circle"
              color={Colors.ERROR}
              label={t('myOffers.turnOffAll')}
              onPress={props.onStopAll}
            />
            <IconButton
              {...switchProps}
              iconName="play-circle"
              color={Colors.GREEN}
              label={t('myOffers.turnOnAll')}
              onPress={props.onStartAll}
            />
          </>
        )}
        <FilterButton isActive={isNarrowed(filters)} onPress={props.onOpenFilterModal} style={styles.filter} />
      </View>
      <List
        testID="my-offers"
        data={pages.offers}
        // An offer can stand on two pages.
        keyExtractor={(offer, index) => `${index}-${offer.id}`}
        renderListItem={({ item }) => <MyOffer offer={item} filters={filters} isMoratorium={isMoratorium} />}
        initialNumToRender={5}
        isLoadingMore={pages.isBusy}
        hasFailed={pages.hasFailed}
        onRefresh={pages.onRefresh}
        onLoadMore={pages.onLoadMore}
        emptyText={t('myOffers.youHaveNoOffers')}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { flexDirection: 'row', paddingHorizontal: width(16) },
  switchAll: { minWidth: 44, minHeight: 44, paddingHorizontal: width(16) },
  filter: { marginLeft: 'auto', paddingHorizontal: width(16) },
  list: { paddingHorizontal: width(16) },
});
