import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { SuspiciousMark } from '../../components/SuspiciousMark';
import { formatRate } from '../../rules/formatRate';
import { isEditable } from '../../rules/offerLife';
import type { P2POffer } from '../../state/offerRecords';

export function CourseCard({ offer, onOpenCourseModal }: { offer: P2POffer; onOpenCourseModal: () => void }) {
  const t = useTranslate();
  return (
    <Card testID="offer-rate" style={styles.row}>
      <View style={styles.figure}>
        <Caption>{t('muOfferDetail.rate')}</Caption>
        <View style={styles.row}>
          <BodyText style={styles.rate}>{`${formatRate(offer.price)} ${offer.currency}`}</BodyText>
          {offer.is_suspicious && <SuspiciousMark />}
        </View>
      </View>
      {isEditable(offer) && (
        <Button
          title={t('myOffer.edit')}
          onPress={onOpenCourseModal}
          style={styles.edit}
          styleText={styles.editTitle}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  figure: { flex: 1, gap: sp(4) },
  rate: { flexShrink: 1, fontFamily: fontFamily.Roboto700, fontSize: sp(18) },
  edit: { paddingVertical: sp(8), paddingHorizontal: width(18) },
  editTitle: { fontFamily: fontFamily.Roboto500, fontSize: sp(14), textTransform: 'none' },
});
