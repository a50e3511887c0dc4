import { useState } from 'react';
import { ScrollView, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useTranslate } from '@/core/localeService';

import { IconButton } from '../../buttons/IconButton';
import { Touchable } from '../../buttons/Touchable';
import { Spinner } from '../../Spinner';
import { darkModeStyles } from '../../theme/darkModeStyles';
import { useDarkLook } from '../../theme/useDarkLook';
import { Modal } from '../../windows/Modal';
import { WindowPanel } from '../../windows/WindowPanel';
import { pickerFieldStyles } from '../pickerFieldStyles';
import { PickerFrame, type PickerFrameProps } from '../PickerFrame';
import { multiPickerStyles as styles } from './multiPickerStyles';
import { PaymentChips } from './PaymentChips';
import { PaymentMethodRow } from './PaymentMethodRow';
import type { PaymentCallbacks, PaymentFilterOption, PaymentSelection } from './paymentSelection';

type Props = PickerFrameProps &
  PaymentSelection &
  PaymentCallbacks & {
    list: readonly PaymentFilterOption[];
    placeholder?: string;
    /** When false, a field that has a selection no longer opens. */
    editable?: boolean;
    /** Shows a spinner under the rows. */
    isRefreshData?: boolean;
    stylePicker?: StyleProp<ViewStyle>;
    stylePickerText?: StyleProp<TextStyle>;
  };

/** A field for payment methods, each chosen whole or by some of its types. The caller owns the selection. */
export function MultiPickerFieldForP2P(props: Props) {
  const { title, placeholder, editable = true } = props;
  const t = useTranslate();
  const isDark = useDarkLook(props.isDarkMode);
  const [isOpen, setOpen] = useState(false);
  const hasSelection = props.selectedPaymentMethod.length + props.selectedPaymentType.length > 0;
  const name = title || placeholder;

  const open = () => setOpen(true);
  const close = () => setOpen(false);
  const box = [
    pickerFieldStyles.box,
    styles.box,
    !editable && pickerFieldStyles.disabledBox,
    isDark && darkModeStyles.inputStyles,
    props.stylePicker,
  ];

  return (
    <PickerFrame {...props}>
      <View style={box}>
        {hasSelection && <PaymentChips picker={props} isDark={isDark} />}
        {/* One button in two looks, so that the keyboard's focus finds it again after the first choice. */}
        <Touchable
          adjoins={hasSelection}
          label={name}
          aria-expanded={isOpen}
          disabled={hasSelection && !editable}
          onPress={open}
          style={hasSelection ? [styles.endButton, isDark && darkModeStyles.inputBorderColor] : styles.wholeButton}
        >
          {hasSelection ? (
            <Text style={[styles.dots, isDark && darkModeStyles.iconMainColor]}>...</Text>
          ) : (
            <Text
              numberOfLines={1}
              style={[
                pickerFieldStyles.text,
                pickerFieldStyles.placeholder,
                isDark && darkModeStyles.textWhiteColor,
                props.stylePickerText,
              ]}
            >
              {placeholder}
            </Text>
          )}
        </Touchable>
      </View>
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
                  style={[styles.endButton, isDark && darkModeStyles.darkBlueLineBorder]}
                />
              </View>
            )}
            {props.list.map((method) => (
              <PaymentMethodRow key={method.value} method={method} picker={props} isDark={isDark} />
            ))}
            {props.isRefreshData && <Spinner isDarkMode={isDark} style={pickerFieldStyles.spinner} />}
          </ScrollView>
        </WindowPanel>
      </Modal>
    </PickerFrame>
  );
}

export const MultiPickerFieldForP2PContainer = MultiPickerFieldForP2P;
