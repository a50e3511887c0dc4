import { InputField } from '@/components/inputs/InputField';
import { PickerField } from '@/components/inputs/PickerField';
import { useTranslate } from '@/core/localeService';

import { FilterSheet } from '../components/FilterSheet';
import { PaymentFilterField } from '../components/PaymentFilterField';
import { PURCHASE_OFFER, SALE_OFFER } from '../rules/offerSides';
import { offerStatuses } from '../rules/offerStatus';
import { defaultMyOffersFilters } from '../rules/ownOffer';
import type { MyOffersFilters } from '../state/offerRecords';

type Props = {
  isOpen: boolean;
  closeModal: () => void;
  filters: MyOffersFilters;
  onApply: (filters: MyOffersFilters) => void;
};

const TYPES = [
  { value: '', title: 'myOffers.all' },
  { value: SALE_OFFER, title: 'myOffers.sale' },
  { value: PURCHASE_OFFER, title: 'myOffers.buy' },
] as const;

const STATUSES = [
  { value: '', title: 'myOffers.all' },
  { value: offerStatuses.ACTIVE, title: 'myOffers.active' },
  { value: offerStatuses.STOPPED, title: 'myOffers.stopped' },
  { value: offerStatuses.STOPPED_BY_SERVICE, title: 'myOffers.autoStop' },
  { value: offerStatuses.EXECUTED, title: 'myOffers.executed' },
  { value: offerStatuses.CANCELED, title: 'myOffers.canceled' },
] as const;

export function Filter(sheet: Props) {
  const t = useTranslate();
  return (
    <FilterSheet {...sheet} title={t('myOffers.filterListMyOffers')} cleared={defaultMyOffersFilters}>
      {(draft, change) => (
        <>
          <InputField
            isSearch
            title={t('myOffers.offerNumber')}
            keyboardType="numeric"
            inputAccessoryViewID="filterNumber"
            value={draft.number ?? ''}
            onChange={(typed) => change({ number: typed.trim() })}
          />
          <PickerField
            editable
            title={t('myOffers.typeTrade')}
            placeholder={t('myOffers.chooseType')}
            list={TYPES.map(({ value, title }) => ({ value, label: t(title) }))}
            selectedValue={draft.type}
            onChange={(type) => change({ type })}
          />
          <PickerField<{ value: MyOffersFilters['status']; label: string }>
            editable
            title={t('myOffers.status')}
            placeholder={t('myOffers.chooseStatus')}
            list={STATUSES.map(({ value, title }) => ({ value, label: t(title) }))}
            selectedValue={draft.status}
            onChange={(status) => change({ status })}
          />
          <PaymentFilterField filters={draft} onChange={change} />
        </>
      )}
    </FilterSheet>
  );
}
