import { useState } from 'react';
import { View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { TradingNotAvailableWarning } from '@/components/warnings/TradingNotAvailableWarning';
import { useTranslate } from '@/core/localeService';

import { countAddressesLeft, offersSegwit } from '../rules/ownAddresses';
import type { AddressType } from '../state/addresses/addressRecords';
import { AddModal } from './AddModal';
import { addressesStyles as styles } from './addressesStyles';
import { ListAddresses, type ListAddressesProps } from './ListAddresses';

type Props = ListAddressesProps & {
  isInputClosed: boolean;
  isGenerating: boolean;
  onGenerate: (type: AddressType) => void;
};

export function Addresses({ isInputClosed, isGenerating, onGenerate, ...list }: Props) {
  const t = useTranslate();
  const [isModalOpen, setModalOpen] = useState(false);
  const addressesLeft = countAddressesLeft(list.currency, list.addresses.data?.count);

  return (
    <View style={styles.tab}>
      {isInputClosed ? (
        <View style={styles.notice}>
          <TradingNotAvailableWarning warningText={t('address.inputIsCurrentlyUnavailable')} />
        </View>
      ) : (
        <ListAddresses {...list} />
      )}
      {addressesLeft > 0 && <FloatingButton label={t('address.generateAddress')} onPress={() => setModalOpen(true)} />}
      <AddModal
        isOpen={isModalOpen && addressesLeft > 0}
        closeModal={() => setModalOpen(false)}
        addressesLeft={addressesLeft}
        hasTypes={offersSegwit(list.currency)}
        isGenerating={isGenerating}
        onGenerate={onGenerate}
      />
    </View>
  );
}
