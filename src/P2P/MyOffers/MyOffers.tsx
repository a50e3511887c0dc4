import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Colors } from '@/components/theme/Colors';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { FilteredList, type Pages } from '../components/FilteredList';
import type { MyOffersFilters, P2POffer } from '../state/offerRecords';
import { MyOffer } from './MyOffer';

type Props = {
  pages: Pages<P2POffer>;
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
  const { filters, isMoratorium } = props;
  const t = useTranslate();
  const switchProps = { adjoins: true, size: 26, disabled: props.isBusy, style: styles.switchAll };

  return (
    <FilteredList
      testID="my-offers"
      pages={props.pages}
      switches={
        props.canSwitchAll && (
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
        )
      }
      isNarrowed={isNarrowed(filters)}
      onOpenFilter={props.onOpenFilterModal}
      renderListItem={({ item }) => <MyOffer offer={item} filters={filters} isMoratorium={isMoratorium} />}
      outdatedText={t('added.listNotRefreshed')}
      emptyText={t('myOffers.youHaveNoOffers')}
    />
  );
}

const styles = StyleSheet.create({
  switchAll: { minWidth: 44, minHeight: 44, paddingHorizontal: width(16) },
});
