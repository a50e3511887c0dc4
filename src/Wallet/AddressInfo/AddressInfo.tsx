import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { Button } from '@/components/buttons/Button';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { useTranslate } from '@/core/localeService';

import { addressName } from '../rules/ownAddresses';
import type { DepositAddressInfo } from '../state/addresses/addressRecords';
import { addressInfoStyles as styles } from './addressInfoStyles';
import { DepositNotes } from './DepositNotes';
import { InfoBlock } from './InfoBlock';
import { NameCard } from './NameCard';
import { QrCard } from './QrCard';

type Props = {
  currency: string;
  addressItem: DepositAddressInfo;
  memo: string | undefined;
  canSign: boolean;
  onRename: (name: string) => void;
  onBill: () => void;
  onSend: () => void;
  onSign: () => void;
};

export function AddressInfo({ currency, addressItem, memo, canSign, onRename, onBill, onSend, onSign }: Props) {
  const t = useTranslate();
  const { address } = addressItem;
  const publicKey = currency === 'PZM' ? addressItem.publicKey : undefined;

  return (
    <ScrollArea contentContainerStyle={styles.column}>
      <NameCard name={addressName(addressItem.name)} onRename={onRename} />
      <TechnicalWorkBannerContainer noHorizontalMargins />
      <MoratoriumContainer noHorizontalMargins />
      <View style={styles.cards}>
        <QrCard currency={currency} address={address} publicKey={publicKey} memo={memo} onBill={onBill} />
        <InfoBlock
          label={t('addressInfo.address')}
          value={address}
          copiedText={t('addressInfo.addressCopied')}
          memo={memo}
        />
        {publicKey ? (
          <InfoBlock
            label={t('addressInfo.publicKey')}
            value={publicKey}
            copiedText={t('addressInfo.publicKeyCopied')}
          />
        ) : null}
      </View>
      <DepositNotes currency={currency} />
      <View style={styles.foot}>
        <Button
          title={t('addressInfo.send')}
          onPress={onSend}
          style={[styles.footButton, canSign && styles.leftHalf]}
        />
        {canSign && (
          <Button
            title={t('addressInfo.createSignature')}
            onPress={onSign}
            style={[styles.footButton, styles.rightHalf]}
          />
        )}
      </View>
    </ScrollArea>
  );
}
