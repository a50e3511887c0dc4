import { StyleSheet, View } from 'react-native';

import { Figure } from '@/components/typography/figures';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { formatMarketRate } from '../rules/formatRate';
import { PURCHASE_OFFER } from '../rules/offerSides';
import type { OfferCourses, OfferType } from '../state/offerRecords';

type Props = {
  courses: Partial<OfferCourses> | undefined;
  offerType: OfferType;
  fiat: string;
};

/** The world rate beside the best rate among the offers of this type. */
export function MarketRates({ courses, offerType, fiat }: Props) {
  const t = useTranslate();
  const best = offerType === PURCHASE_OFFER ? courses?.p2pPriceMax : courses?.p2pPriceMin;

  return (
    <View style={styles.row}>
      <Figure isColumn label={t('createOffer.worldCourse')} value={formatMarketRate(courses?.clubPrice, fiat)} />
      <Figure isColumn label={t('createOffer.p2pCourse')} value={formatMarketRate(best, fiat)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: width(16) },
});
