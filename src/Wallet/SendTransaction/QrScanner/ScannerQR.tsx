import { useRef, useState } from 'react';

import { useLatest } from '@/components/hooks/useLatest';
import { FullScreenModal } from '@/components/windows/FullScreenModal';
import { useTranslate } from '@/core/localeService';

import { type CoinQrScan, readCoinQrText } from '../../rules/coinQrText';
import { FieldButton } from '../fields/fieldParts';
import { CameraRefusedModal } from './CameraRefusedModal';
import { ScannerView } from './ScannerView';

type Props = { walletName: string; onScan: (scan: CoinQrScan) => void };

/** The button that reads one QR code and hands over what it says for this coin. */
export function ScannerQR({ walletName, onScan }: Props) {
  const t = useTranslate();
  const [shown, setShown] = useState<'scanner' | 'refusal'>();
  // The camera goes on reporting while its window fades out, and to the handler that it started with.
  const latestRef = useLatest({ shown, walletName, onScan });
  const hasRead = useRef(false);
  const isScanning = () => latestRef.current.shown === 'scanner' && !hasRead.current;

  const open = () => {
    hasRead.current = false;
    setShown('scanner');
  };
  const close = () => setShown(undefined);

  const read = (text: string) => {
    if (!isScanning()) return;
    hasRead.current = true;
    close();
    const scan = readCoinQrText(latestRef.current.walletName, text);
    if (scan) latestRef.current.onScan(scan);
  };

  return (
    <>
      <FieldButton iconName="qr-code" label={t('added.scanQrCode')} onPress={open} />
      <FullScreenModal visible={shown === 'scanner'} closeModal={close} label={t('added.scanQrCode')}>
        <ScannerView onRead={read} onRefused={() => isScanning() && setShown('refusal')} onClose={close} />
      </FullScreenModal>
      <CameraRefusedModal visible={shown === 'refusal'} onClose={close} />
    </>
  );
}
