import { View } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { Card } from '@/components/cards/Card';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { sharePng } from '@/platform/pictureExport';
import { useIsDarkMode } from '@/store/hooks';

import { QrCode } from '../components/qr/QrCode';
import { qrPng } from '../components/qr/qrPng';
import { writeAddressQrText } from '../rules/coinQrText';
import { addressInfoStyles as styles } from './addressInfoStyles';

type Props = {
  currency: string;
  address: string;
  publicKey?: string | null;
  memo: string | undefined;
  onBill: () => void;
};

export function QrCard({ currency, address, publicKey, memo, onBill }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const qrText = writeAddressQrText(address, publicKey);

  return (
    <Card style={styles.qrCard}>
      {currency === 'ZOR' && (
        <BodyText style={styles.qrCaption}>{t('addressInfo.useToReplenishTheTradeBalance')}</BodyText>
      )}
      <QrCode text={qrText} />
      <View style={[styles.qrButtons, isDark && darkModeStyles.darkBlueLine]}>
        <CardButton iconName="qr-code" title={t('addressInfo.bill')} onPress={onBill} style={styles.qrButton} />
        <CardButton
          iconName="share"
          title={t('addressInfo.share')}
          onPress={() => void sharePng({ bytes: qrPng(qrText, memo), title: address })}
          style={styles.qrButton}
        />
      </View>
    </Card>
  );
}
