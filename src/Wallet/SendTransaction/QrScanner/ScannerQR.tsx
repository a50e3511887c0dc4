import { useState } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { FullScreenModal } from '@/components/windows/FullScreenModal';
import { useTranslate } from '@/core/localeService';

import { type CoinQrScan, readCoinQrText } from '../../rules/coinQrText';
import { CameraRefusedModal } from './CameraRefusedModal';
import { scannerStyles as styles } from './scannerStyles';
import { ScannerView } from './ScannerView';

type Props = { walletName: string; onScan: (scan: CoinQrScan) => void };

/** The button that reads one QR code and hands over what it says for this coin. */
export function ScannerQR({ walletName, onScan }: Props) {
  const t = useTranslate();
  const [shown, setShown] = useState<'scanner' | 'refusal'>();
  const close = () => setShown(undefined);

  const read = (text: string) => {
    close();
    const scan = readCoinQrText(walletName, text);
    if (scan) onScan(scan);
  };

  return (
    <>
      <IconButton
        adjoins
        iconName="qr-code"
        size={20}
        label={t('added.scanQrCode')}
        onPress={() => setShown('scanner')}
        style={styles.openButton}
      />
      <FullScreenModal visible={shown === 'scanner'} closeModal={close} label={t('added.scanQrCode')}>
        <ScannerView onRead={read} onRefused={() => setShown('refusal')} onClose={close} />
      </FullScreenModal>
      <CameraRefusedModal visible={shown === 'refusal'} onClose={close} />
    </>
  );
}
