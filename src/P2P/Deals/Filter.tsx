import { InputField } from '@/components/inputs/InputField';
import { PickerField } from '@/components/inputs/PickerField';
import { useTranslate } from '@/core/localeService';

import { FilterSheet } from '../components/FilterSheet';
import { PaymentFilterField } from '../components/PaymentFilterField';
import { OPENER_BUYS, OPENER_SELLS } from '../rules/dealRoles';
import { dealStatusText } from '../rules/dealStatus';
import type { DealStatus, MyDealsFilters } from '../state/deals/dealRecords';
import { clearedFilters } from './filterRules';

type Props = {
  isOpen: boolean;
  closeModal: () => void;
  filters: MyDealsFilters;
  onApply: (filters: MyDealsFilters) => void;
};

const STATUSES: DealStatus[] = [1, 2, 3, 4, 6, 5, 7, 8, 9];

export function Filter(props: Props) {
  const t = useTranslate();
  const all = { label: t('deals.all'), value: '' as const };
  const sides = [all, { label: t('deals.sale'), value: OPENER_SELLS }, { label: t('deals.buy'), value: OPENER_BUYS }];
  const statuses = [all, ...STATUSES.map((value) => ({ label: dealStatusText(t, value), value }))];

  return (
    <FilterSheet {...props} title={t('deals.filterListMyDeals')} cleared={clearedFilters}>
      {(draft, change) => (
        <>
          <InputField
            isSearch
            title={t('deals.dealNumber')}
            keyboardType="numeric"
            inputAccessoryViewID="filterNumber"
            value={draft.number ?? ''}
            onChange={(number) => change({ number: number.trim() })}
          />
          <InputField
            isSearch
            title={t('deals.counterparty')}
            value={draft.search}
            onChange={(search) => change({ search })}
          />
          <PickerField
            editable
            title={t('deals.typeTrade')}
            placeholder={t('deals.chooseType')}
            list={sides}
            selectedValue={draft.type}
            onChange={(type) => change({ type })}
          />
          <PickerField
            editable
            title={t('deals.status')}
            placeholder={t('deals.chooseStatus')}
            list={statuses}
            selectedValue={draft.status}
            onChange={(status) => change({ status })}
          />
          <PaymentFilterField filters={draft} onChange={change} />
        </>
      )}
    </FilterSheet>
  );
}
