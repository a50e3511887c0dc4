import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { PickerField } from '@/components/inputs/PickerField';
import { Colors } from '@/components/theme/Colors';
import { BodyText, Caption } from '@/components/typography/texts';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

const ANOTHER_REASON = 'dealDetail.anotherReason';
const BUYERS_REASONS = [
  'dealDetail.sentPaymentButSellerNotReleaseFunds',
  'dealDetail.sellerDoesNotComplyWithTermsPransaction',
  ANOTHER_REASON,
] as const;
const SELLERS_REASONS = [
  'dealDetail.buyerReportedPaymentButNoMoney',
  'dealDetail.buyerDoesNotComplyWithTermsTransaction',
  ANOTHER_REASON,
] as const;

type Reason = (typeof BUYERS_REASONS | typeof SELLERS_REASONS)[number];

type Props = {
  visible: boolean;
  iBuyer: boolean;
  disabled: boolean;
  closeModal: () => void;
  onAppeal: (comment: string) => void;
};

/** Opens on the first reason each time; a reason that was typed is kept. */
export function ArbitrageModal({ visible, iBuyer, disabled, closeModal, onAppeal }: Props) {
  const t = useTranslate();
  const [chosen, setChosen] = useState<Reason>();
  const [typed, setTyped] = useState('');
  if (!visible && chosen) setChosen(undefined);

  const reasons = iBuyer ? BUYERS_REASONS : SELLERS_REASONS;
  const reason = chosen ?? reasons[0];
  const comment = reason === ANOTHER_REASON ? typed.trim() : t(reason);
  const canSend = !disabled && comment !== '';

  return (
    <BottomSheetModal
      isOpen={visible}
      closeModal={closeModal}
      title={t('dealDetail.appealArbitration')}
      footer={
        <Button
          title={t('dealDetail.submitForArbitration')}
          disabled={!canSend}
          onPress={() => onAppeal(comment)}
          style={styles.submit}
          styleText={canSend && styles.submitTitle}
        />
      }
    >
      <View style={styles.body}>
        <BodyText style={styles.text}>
          {t('dealDetail.youControversialSituationYouCanSendTransactionArbitration')}
        </BodyText>
        <PickerField
          wrapsLabel
          title={t('dealDetail.IndicateCauseDispute')}
          placeholder={t('dealDetail.reasonForDispute')}
          list={reasons.map((value: Reason) => ({ label: t(value), value }))}
          selectedValue={reason}
          onChange={setChosen}
          editable
        />
        {reason === ANOTHER_REASON && (
          <InputField title={t('dealDetail.enterReason')} value={typed} onChange={setTyped} />
        )}
        {iBuyer && <Caption>{t('dealDetail.sureThatChatContainsFilesWithProofPaymentTransaction')}</Caption>}
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: height(16) },
  text: { lineHeight: sp(19) },
  submit: { borderColor: Colors.ERROR },
  submitTitle: { color: Colors.ERROR },
});
