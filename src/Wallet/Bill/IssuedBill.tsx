import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CardButton } from '@/components/buttons/CardButton';
import { Card } from '@/components/cards/Card';
import { InputField } from '@/components/inputs/InputField';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { OneLine } from '@/components/typography/OneLine';
import { BodyText, Caption } from '@/components/typography/texts';
import { showAlert } from '@/components/windows/showAlert';
import { useTranslate } from '@/core/localeService';
import { savePng, sharePng } from '@/platform/pictureExport';
import { useIsDarkMode } from '@/store/hooks';

import { MemoRow, MemoWarning } from '../components/copyRows';
import { QrCode } from '../components/qr/QrCode';
import { StepScreen } from '../components/StepScreen';
import { type Invoice, writeCoinQrText } from '../rules/coinQrText';
import { formatAmount } from '../rules/formatAmount';
import { billStyles as styles } from './billStyles';
import { invoicePicture } from './invoicePicture';

type Props = {
  currency: string;
  invoice: Invoice;
  /** The code's text has no field for it, so the payer has to be told. */
  memo: string | undefined;
};

export function IssuedBill({ currency, invoice, memo }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  const save = async () => {
    const outcome = await savePng(invoicePicture(currency, invoice, memo));
    if (outcome === 'denied') return;
    showAlert('', t(outcome === 'saved' ? 'addressInfo.fileSavedSuccessfully' : 'addressInfo.fileSaveError'));
  };

  return (
    <StepScreen
      isBack
      title={t('addressInfo.bill')}
      footer={
        <Button title={t('addressInfo.share')} onPress={() => sharePng(invoicePicture(currency, invoice, memo))} />
      }
    >
      {memo ? (
        <Card style={styles.memo}>
          <MemoWarning />
          <MemoRow memo={memo} />
        </Card>
      ) : null}
      <Card isSpaced>
        <View style={[styles.code, isDark && darkModeStyles.darkBlueLineBottom]}>
          <QrCode text={writeCoinQrText(currency, invoice)} />
          <CardButton title={t('addressInfo.saveGallery')} onPress={() => void save()} />
        </View>
        <BodyText role="heading" style={styles.issued}>
          {t('addressInfo.invoiceIssued')}
        </BodyText>
        <SummaryRow label={t('addressInfo.amount')} value={formatAmount(invoice.amount, currency)} />
        <SummaryRow label={t('addressInfo.address')} value={invoice.address} />
        {invoice.comment ? (
          <InputField multiline disabled title={t('addressInfo.comment')} value={invoice.comment} />
        ) : null}
      </Card>
    </StepScreen>
  );
}

function SummaryRow({ label, value }: { label: string; value: string }) {
  const isDark = useIsDarkMode();
  return (
    <View style={styles.summaryRow}>
      <Caption style={styles.summaryLabel}>{label}</Caption>
      <OneLine
        ellipsizeMode="middle"
        text={value}
        style={[styles.summaryValue, isDark && darkModeStyles.textWhiteColor]}
      />
    </View>
  );
}
