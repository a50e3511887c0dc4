import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/theme/Colors';
import { BodyText } from '@/components/typography/texts';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { formatRatesApart, isSameRate } from '../rules/formatRate';
import type { P2POffer } from '../state/offerRecords';

type Props = { listed: P2POffer; loaded: P2POffer; onDecline: () => void };

/** Opens by itself over the offer's window when the rate is no longer the one in the list. */
export function ChangedRateNotice({ listed, loaded, onDecline }: Props) {
  const t = useTranslate();
  const [isAccepted, setAccepted] = useState(false);
  const [oldCourse, newCourse] = formatRatesApart(listed.price, loaded.price);

  return (
    <BottomSheetModal
      isOpen={!isAccepted && !isSameRate(listed, loaded)}
      closeModal={onDecline}
      title={t('tradeOfferDetail.attentionTheCourseHasChanged')}
    >
      <BodyText style={styles.text}>
        {t('tradeOfferDetail.theExchangeRateHasChangedFromTo', {
          oldCourse,
          oldCurrency: listed.currency,
          newCourse,
          newCurrency: loaded.currency,
        })}
      </BodyText>
      <View style={styles.answers}>
        <Button title={t('app.yes')} onPress={() => setAccepted(true)} style={styles.yes} styleText={styles.yesTitle} />
        <Button title={t('app.no')} onPress={onDecline} style={styles.no} styleText={styles.noTitle} />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', lineHeight: sp(20) },
  answers: { flexDirection: 'row', gap: width(12), marginTop: height(28) },
  yes: { flex: 1, borderColor: Colors.GREEN },
  yesTitle: { color: Colors.GREEN },
  no: { flex: 1, borderColor: Colors.ERROR },
  noTitle: { color: Colors.ERROR },
});
