import { useEffect } from 'react';

import { useTranslate } from '@/core/localeService';
import { getPaymentMethods } from '@/store/app/appActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLang, selectPaymentMethods } from '@/store/selectors';

import { paymentFilterOptions } from '../rules/paymentTypes';
import type { PaymentFilters } from '../state/offerRecords';
import { MultiPickerFieldForP2P } from './MultiPickerFieldForP2P/MultiPickerFieldForP2P';
import { paymentPickerProps } from './MultiPickerFieldForP2P/paymentSelection';

type Props = { filters: PaymentFilters; onChange: (changes: PaymentFilters) => void };

/** The payment picker of a filter sheet. It loads the catalogue at each opening, and again in another language. */
export function PaymentFilterField({ filters, onChange }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectLang);
  const catalogue = useAppSelector(selectPaymentMethods);
  useEffect(() => void dispatch(getPaymentMethods()), [dispatch, lang]);

  return (
    <MultiPickerFieldForP2P
      title={t('tradingOffers.paymentMethod')}
      placeholder={t('tradingOffers.selectPaymentMethod')}
      list={paymentFilterOptions(catalogue)}
      {...paymentPickerProps(
        { selectedPaymentMethod: filters.paymentMethod, selectedPaymentType: filters.paymentType },
        (next) => onChange({ paymentMethod: next.selectedPaymentMethod, paymentType: next.selectedPaymentType }),
      )}
    />
  );
}
