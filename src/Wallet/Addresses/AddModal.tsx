import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { RadioRow } from '@/components/inputs/RadioRow';
import { BodyText, Caption } from '@/components/typography/texts';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { useTranslate } from '@/core/localeService';

import type { AddressType } from '../state/addresses/addressRecords';
import { addressesStyles as styles } from './addressesStyles';

type Props = {
  isOpen: boolean;
  closeModal: () => void;
  addressesLeft: number;
  /** The coin has Segwit addresses beside the normal ones. */
  hasTypes: boolean;
  isGenerating: boolean;
  onGenerate: (type: AddressType) => void;
};

export function AddModal({ isOpen, closeModal, addressesLeft, hasTypes, isGenerating, onGenerate }: Props) {
  const t = useTranslate();
  // Kept outside the sheet, which so opens again with the last choice.
  const [type, setType] = useState<AddressType>('normal');

  const generate = () => {
    onGenerate(type);
    closeModal();
  };

  return (
    <BottomSheetModal isOpen={isOpen} closeModal={closeModal} title={t('address.generateAddressModal')}>
      <BodyText style={styles.question}>{t('address.generateAddressModalText')}</BodyText>
      <BodyText style={styles.addressesLeft}>{t('address.leftAddresses', { count: addressesLeft })}</BodyText>
      {hasTypes && (
        <View role="radiogroup" aria-label={t('address.addressType')} style={styles.types}>
          <RadioRow label={t('address.normal')} checked={type === 'normal'} onPress={() => setType('normal')} />
          <RadioRow label="Segwit" checked={type === 'segwit'} onPress={() => setType('segwit')} />
        </View>
      )}
      {type === 'segwit' && (
        <Caption style={styles.segwitNote}>{t('address.signatureDunctionNotWorkWithSegwit')}</Caption>
      )}
      <Button
        title={t('address.generate')}
        onPress={generate}
        disabled={isGenerating}
        isLoading={isGenerating}
        style={styles.generate}
      />
    </BottomSheetModal>
  );
}
