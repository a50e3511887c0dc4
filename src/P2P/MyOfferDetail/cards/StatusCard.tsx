import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { BodyText, Caption } from '@/components/typography/texts';
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { fontFamily, sp, width } from '@/core/config';
import { isZero } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { HiddenOfferMarks } from '../../components/HiddenOfferMarks';
import { OfferStatusName, offerStatusTints } from '../../components/OfferStatusName';
import type { P2POffer } from '../../state/offerRecords';

export function StatusCard({ offer }: { offer: P2POffer }) {
  const t = useTranslate();
  const { crypto_cur: coin } = offer;
  const { total } = offer.limit_data;

  return (
    <Card style={styles.card}>
      <View style={[styles.bar, { backgroundColor: offerStatusTints[offer.status] }]} />
      <View style={styles.row}>
        <Caption>{t('muOfferDetail.offerAmount')}</Caption>
        <OfferStatusName offer={offer} />
      </View>
      <View style={styles.row}>
        <BodyText style={styles.total}>
          {isZero(total) ? t('muOfferDetail.unlimited') : `${trimSeparator(total, countDigitsForCcy(coin))} ${coin}`}
        </BodyText>
        {offer.is_hidden && <HiddenOfferMarks offerId={offer.id} />}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: sp(8), overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, width: width(4) },
  row: { flexDirection: 'row', alignItems: 'center', gap: width(12) },
  total: { flex: 1, fontFamily: fontFamily.Roboto900, fontSize: sp(24) },
});
