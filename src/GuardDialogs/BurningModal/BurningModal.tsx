import { useState } from 'react';
import { Text } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { useTranslate } from '@/core/localeService';
import { PinCodeWindow } from '@/PinCode';
import { useAppDispatch, useIsDarkMode } from '@/store/hooks';
import { changeIsReadZizBurningModal, changeIsReadZorBurningModal } from '@/store/persisted/persistedActions';

import { AddressField } from './AddressField';
import { burningStyles as styles } from './burningStyles';
import { zizAddressMode, zorAddressMode } from './storageAddressMode';

const coins = {
  ZIZ: {
    title: 'settings.zizAddressForBurning',
    explanation: 'settings.enterZIZAddressToTransferCoins',
    changeIsRead: changeIsReadZizBurningModal,
    pinMode: zizAddressMode,
  },
  ZOR: {
    title: 'settings.zorAddressForBurning',
    explanation: 'settings.enterZORAddressToTransferCoins',
    changeIsRead: changeIsReadZorBurningModal,
    pinMode: zorAddressMode,
  },
} as const;

type Props = {
  isVisible: boolean;
  /** Called with false for Save and for a close. */
  setIsVisibleModal: (isVisible: boolean) => void;
  /** Called after a close without Save. */
  closeHandler?: () => void;
  /** Offers not to be reminded again on this device. */
  canDecline?: boolean;
};

/** Asks where the coins shall go before they would burn, and has the address confirmed by the PIN. */
function BurningModal({
  coin,
  isVisible,
  setIsVisibleModal,
  closeHandler,
  canDecline,
}: Props & { coin: keyof typeof coins }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const dispatch = useAppDispatch();
  // It outlives Save, so that an address which the service refuses can be corrected.
  const [address, setAddress] = useState('');
  const [isVisiblePinCodeModal, setIsVisiblePinCodeModal] = useState(false);
  const { title, explanation, changeIsRead, pinMode } = coins[coin];

  const close = () => {
    setIsVisibleModal(false);
    setAddress('');
    closeHandler?.();
  };

  const onConfirm = () => {
    setIsVisibleModal(false);
    setIsVisiblePinCodeModal(true);
  };

  const onDontShowAnymore = () => {
    dispatch(changeIsRead(true));
    close();
  };

  return (
    <>
      <BottomSheetModal isOpen={isVisible} title={t(title)} closeModal={close}>
        <Text style={[styles.explanation, isDark && darkModeStyles.textWhiteColor]}>{t(explanation)}</Text>
        <AddressField label={t('settings.ccyAddress', { ccy: coin })} address={address} onChange={setAddress} />
        <Button title={t('trustedAddresses.save')} disabled={!address.trim()} onPress={onConfirm} style={styles.save} />
        {canDecline && (
          <Button
            noBorder
            transparent
            title={t('common.doNotShowAnymore')}
            onPress={onDontShowAnymore}
            style={styles.decline}
            styleText={[styles.declineTitle, isDark && darkModeStyles.secondaryTextColor]}
          />
        )}
      </BottomSheetModal>
      <PinCodeWindow
        visible={isVisiblePinCodeModal}
        mode={pinMode(address)}
        closeModal={() => setIsVisiblePinCodeModal(false)}
      />
    </>
  );
}

export const ZizBurningModal = (props: Props) => <BurningModal coin="ZIZ" {...props} />;
export const ZorBurningModal = (props: Props) => <BurningModal coin="ZOR" {...props} />;
