import type { MyDealsFilters } from '../state/deals/dealRecords';

/** What "Reset" restores: everything but `attention`, whose switch stands outside the sheet. */
export const clearedFilters: Omit<MyDealsFilters, 'attention'> = {
  number: null,
  search: '',
  type: '',
  status: '',
  paymentMethod: [],
  paymentType: [],
  currency: '',
  startDate: null,
  endDate: null,
};

/** Whether the filter button lights up. */
export const isNarrowed = ({ attention: _attention, ...fields }: MyDealsFilters): boolean =>
  Object.values(fields).some((value) => (Array.isArray(value) ? value.length > 0 : !!value));
