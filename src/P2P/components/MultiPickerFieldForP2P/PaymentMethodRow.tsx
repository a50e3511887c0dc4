import { useState } from 'react';
import { Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { CheckBox } from '@/components/inputs/CheckBox';
import { pickerFieldStyles } from '@/components/inputs/pickerFieldStyles';
import { darkModeStyles } from '@/components/theme/darkModeStyles';

import { multiPickerStyles as styles } from './multiPickerStyles';
import { holds, type PaymentCallbacks, type PaymentFilterOption, type PaymentSelection } from './paymentSelection';

type Props = { method: PaymentFilterOption; picker: PaymentSelection & PaymentCallbacks; isDark: boolean };

/** A method with its box; it unfolds to its payment types. */
export function PaymentMethodRow({ method, picker, isDark }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const types = method.child ?? [];
  const isWhole = holds(picker.selectedPaymentMethod, method);
  const ticked = isWhole ? types : types.filter((type) => holds(picker.selectedPaymentType, type));
  const isPartly = ticked.length > 0 && ticked.length < types.length;

  const pressMethod = () => {
    if (isWhole) picker.onRemovePaymentMethod(method);
    else if (isPartly) picker.onRemovePaymentsType?.(types, method);
    else picker.onAddPaymentMethod(method);
  };
  const pressType = (type: PaymentFilterOption) => {
    if (ticked.includes(type)) picker.onRemovePaymentType(type, method, isWhole);
    else if (ticked.length + 1 === types.length) picker.onAddPaymentMethod(method);
    else picker.onAddPaymentType(type, method);
  };

  const plain = isDark && darkModeStyles.textWhiteColor;
  const chosen = isDark ? darkModeStyles.blueColor : styles.chosen;
  const methodColor = isWhole || ticked.length > 0 ? chosen : plain;

  return (
    <>
      <View style={styles.row}>
        <CheckBox
          label={method.label}
          checked={isWhole || isPartly}
          iconName={isPartly ? 'minus' : 'check'}
          onPress={pressMethod}
          isDarkMode={isDark}
          style={styles.rowBox}
        />
        <Touchable adjoins aria-expanded={isExpanded} onPress={() => setExpanded(!isExpanded)} style={styles.toggle}>
          <Text numberOfLines={1} style={[styles.label, methodColor]}>
            {method.label}
          </Text>
          <Text style={[styles.count, methodColor]}>{` (${types.length})`}</Text>
          <AppIcon
            name={isExpanded ? 'arrow-up' : 'arrow-down'}
            style={[
              pickerFieldStyles.arrow,
              isDark && darkModeStyles.iconMainColor,
              types.length === 0 && pickerFieldStyles.unseen,
            ]}
          />
        </Touchable>
      </View>
      {isExpanded &&
        types.map((type) => (
          <View key={type.value} style={[styles.row, styles.typeRow]}>
            <CheckBox
              label={type.label}
              checked={ticked.includes(type)}
              onPress={() => pressType(type)}
              isDarkMode={isDark}
              style={styles.rowBox}
            />
            <Text numberOfLines={2} style={[styles.label, ticked.includes(type) ? chosen : plain]}>
              {type.label}
            </Text>
          </View>
        ))}
    </>
  );
}
