import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BodyText } from '@/components/typography/texts';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { fontFamily, height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

type Props = { visible: boolean; chosenBank: string; onDismiss: () => void };

/** Warns a buyer to pay from the bank that the deal names. Only its button closes it. */
export function EqualRequisitesModal({ visible, chosenBank, onDismiss }: Props) {
  const t = useTranslate();
  const title = t('dealDetail.transferPaymentOnlyFromTheBank', { bank: chosenBank });

  return (
    <BottomSheetModal isOpen={visible} title={title} noHeader noClose>
      <View style={styles.body}>
        <BodyText role="heading" style={styles.title}>
          {title}
        </BodyText>
        <BodyText style={styles.text}>{t('dealDetail.transfersBetweenDifferentBanks')}</BodyText>
        <Button title={t('app.clear')} onPress={onDismiss} style={styles.button} />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: height(12) },
  title: { textAlign: 'center', fontFamily: fontFamily.Roboto900, fontSize: sp(16) },
  text: { textAlign: 'center' },
  button: { marginTop: height(12) },
});
