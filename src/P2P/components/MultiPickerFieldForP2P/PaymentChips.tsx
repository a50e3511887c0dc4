import { Chip, ChipLine } from '@/components/inputs/Chip';

import type { PaymentCallbacks, PaymentFilterOption, PaymentSelection } from './paymentSelection';

type Props = { picker: PaymentSelection & PaymentCallbacks; isDark: boolean };

/** What is chosen, the single types first. */
export function PaymentChips({ picker, isDark }: Props) {
  const chip = (entry: PaymentFilterOption, key: string, onRemove: (entry: PaymentFilterOption) => void) => (
    <Chip key={key} label={entry.label} onRemove={() => onRemove(entry)} isDarkMode={isDark} />
  );

  return (
    <ChipLine>
      {picker.selectedPaymentType.map((type) => chip(type, `type-${type.value}`, picker.onRemovePaymentType))}
      {picker.selectedPaymentMethod.map((method) =>
        chip(method, `method-${method.value}`, picker.onRemovePaymentMethod),
      )}
    </ChipLine>
  );
}
