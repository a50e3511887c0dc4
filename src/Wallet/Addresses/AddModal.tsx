import { useState } from 'react';
import { Text, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { RadioRow } from '@/components/inputs/RadioRow';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import type { AddressType } from '../state/addressRecords';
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
  const isDark = useIsDarkMode();
  // Kept outside the sheet, which so opens again with the last choice.
  const [type, setType] = useState<AddressType>('normal');
  const textColor = isDark && darkModeStyles.textWhiteColor;

  const generate = () => {
    onGenerate(type);
    closeModal();
  };

  return (
    <BottomSheetModal isOpen={isOpen} closeModal={closeModal} title={t('address.generateAddressModal')}>
      <Text style={[styles.question, textColor]}>{t('address.generateAddressModalText')}</Text>
      <Text style={[styles.addressesLeft, textColor]}>{t('address.leftAddresses', { count: addressesLeft })}</Text>
      {hasTypes && (
        <View role="radiogroup" aria-label={t('address.addressType')} style={styles.types}>
          <RadioRow label={t('address.normal')} checked={type === 'normal'} onPress={() => setType('normal')} />
          <RadioRow label="Segwit" checked={type === 'segwit'} onPress={() => setType('segwit')} />
        </View>
      )}
      {type === 'segwit' && (
        <Text style={[styles.segwitNote, isDark && darkModeStyles.secondaryTextColor]}>
          {t('address.signatureDunctionNotWorkWithSegwit')}
        </Text>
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
