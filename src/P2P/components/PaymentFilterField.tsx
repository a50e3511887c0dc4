import { useTranslate } from '@/core/localeService';
import { getPaymentMethods } from '@/store/app/appActions';
import { useAppSelector } from '@/store/hooks';
import { selectPaymentMethods } from '@/store/selectors';

import { paymentFilterOptions } from '../rules/paymentTypes';
import type { PaymentFilters } from '../state/offerRecords';
import { MultiPickerFieldForP2P } from './MultiPickerFieldForP2P/MultiPickerFieldForP2P';
import { type PaymentFilterOption, paymentPickerProps } from './MultiPickerFieldForP2P/paymentSelection';
import { usePickerList } from './usePickerList';

type Props = { filters: PaymentFilters; onChange: (changes: PaymentFilters) => void };

/** The payment picker of a filter sheet. It loads the catalogue at each opening, and again in another language. */
export function PaymentFilterField({ filters, onChange }: Props) {
  const t = useTranslate();
  const catalogue = useAppSelector(selectPaymentMethods);
  const picker = usePickerList(getPaymentMethods, paymentFilterOptions(catalogue));
  const { list } = picker;
  // A choice that was made in another language goes by its present name.
  const renamed = (chosen: PaymentFilterOption[], options: PaymentFilterOption[]) =>
    chosen.map((entry) => options.find(({ value }) => value === entry.value) ?? entry);

  return (
    <MultiPickerFieldForP2P
      title={t('tradingOffers.paymentMethod')}
      placeholder={t('tradingOffers.selectPaymentMethod')}
      {...picker}
      {...paymentPickerProps(
        {
          selectedPaymentMethod: renamed(filters.paymentMethod, list),
          selectedPaymentType: renamed(
            filters.paymentType,
            list.flatMap(({ child = [] }) => child),
          ),
        },
        (next) => onChange({ paymentMethod: next.selectedPaymentMethod, paymentType: next.selectedPaymentType }),
      )}
    />
  );
}
