import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { chipStyles } from '@/components/inputs/chipStyles';
import { MultiPickerBox, type MultiPickerBoxProps } from '@/components/inputs/MultiPickerBox';
import { pickerFieldStyles } from '@/components/inputs/pickerFieldStyles';
import { PickerFrame, type PickerFrameProps } from '@/components/inputs/PickerFrame';
import { NoPickerRows } from '@/components/inputs/PickerRows';
import { Spinner } from '@/components/Spinner';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { Modal } from '@/components/windows/Modal';
import { WindowPanel } from '@/components/windows/WindowPanel';
import { useTranslate } from '@/core/localeService';

import { multiPickerStyles as styles } from './multiPickerStyles';
import { PaymentChips } from './PaymentChips';
import { PaymentMethodRow } from './PaymentMethodRow';
import type { PaymentCallbacks, PaymentFilterOption, PaymentSelection } from './paymentSelection';

type Props = PickerFrameProps &
  MultiPickerBoxProps &
  PaymentSelection &
  PaymentCallbacks & {
    list: readonly PaymentFilterOption[];
    isRefreshData?: boolean;
    /** Given when the list could not be loaded. */
    onRetry?: () => void;
  };

/** A field for payment methods, each chosen whole or by some of its types. The caller owns the selection. */
export function MultiPickerFieldForP2P(props: Props) {
  const { title, placeholder } = props;
  const t = useTranslate();
  const isDark = useDarkLook(props.isDarkMode);
  const [isOpen, setOpen] = useState(false);
  const hasSelection = props.selectedPaymentMethod.length + props.selectedPaymentType.length > 0;
  const name = title || placeholder;

  const close = () => setOpen(false);

  return (
    <PickerFrame {...props}>
      <MultiPickerBox {...props} name={name} hasSelection={hasSelection} isOpen={isOpen} onOpen={() => setOpen(true)}>
        <PaymentChips picker={props} isDark={isDark} />
      </MultiPickerBox>
      <Modal visible={isOpen} closeModal={close} label={name} styleBody={styles.sheet}>
        <WindowPanel title={name} closeModal={close} isDarkMode={isDark}>
          <ScrollView contentContainerStyle={styles.sheetContent}>
            {hasSelection && (
              <View style={styles.sheetChips}>
                <PaymentChips picker={props} isDark={isDark} />
                <IconButton
                  adjoins
                  iconName="x-small"
                  label={t('app.clear')}
                  darkMode={isDark}
                  onPress={() => props.onClearPaymentFilter()}
                  style={[chipStyles.endButton, isDark && darkModeStyles.darkBlueLineBorder]}
                />
              </View>
            )}
            {props.list.map((method) => (
              <PaymentMethodRow key={method.value} method={method} picker={props} isDark={isDark} />
            ))}
            {props.isRefreshData ? (
              <Spinner isDarkMode={isDark} style={pickerFieldStyles.spinner} />
            ) : (
              props.list.length === 0 && <NoPickerRows onRetry={props.onRetry} isDark={isDark} />
            )}
          </ScrollView>
        </WindowPanel>
      </Modal>
    </PickerFrame>
  );
}

export const MultiPickerFieldForP2PContainer = MultiPickerFieldForP2P;
