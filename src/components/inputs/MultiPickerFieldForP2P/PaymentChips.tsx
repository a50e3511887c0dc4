import { ScrollView, Text, View } from 'react-native';

import { useTranslate } from '@/core/localeService';

import { IconButton } from '../../buttons/IconButton';
import { darkModeStyles } from '../../theme/darkModeStyles';
import { multiPickerStyles as styles } from './multiPickerStyles';
import type { PaymentCallbacks, PaymentFilterOption, PaymentSelection } from './paymentSelection';

type Props = { picker: PaymentSelection & PaymentCallbacks; isDark: boolean };

/** What is chosen, the single types first, each with a button that removes it. */
export function PaymentChips({ picker, isDark }: Props) {
  const t = useTranslate();

  const chip = (entry: PaymentFilterOption, key: string, onRemove: (entry: PaymentFilterOption) => void) => (
    <View key={key} style={[styles.chip, isDark && darkModeStyles.mainBackgroundColor]}>
      <Text numberOfLines={1} style={[styles.chipLabel, isDark && darkModeStyles.textWhiteColor]}>
        {entry.label}
      </Text>
      <IconButton
        iconName="x-small"
        label={`${t('added.delete')} ${entry.label}`}
        size={14}
        darkMode={isDark}
        onPress={() => onRemove(entry)}
      />
    </View>
  );

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.chips}
      contentContainerStyle={styles.chipsContent}
    >
      {picker.selectedPaymentType.map((type) => chip(type, `type-${type.value}`, picker.onRemovePaymentType))}
      {picker.selectedPaymentMethod.map((method) =>
        chip(method, `method-${method.value}`, picker.onRemovePaymentMethod),
      )}
    </ScrollView>
  );
}
