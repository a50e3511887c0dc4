import type { PaymentMethodGroup } from '@/store/app/records';

import type { PaymentFilterOption } from '../components/MultiPickerFieldForP2P/paymentSelection';
import type { OfferPaymentEntry, P2POffer } from '../state/offerRecords';

export const CASH_METHOD = 1;

export const isCashWay = ({ mathodId }: OfferPaymentEntry): boolean => !mathodId || Number(mathodId) === CASH_METHOD;

/** Every way to pay an offer, by rising id of the method. */
export const paymentTypesOf = ({ payment_types }: Pick<P2POffer, 'payment_types'>) =>
  Object.entries(payment_types).flatMap(([key, method]) =>
    (method?.types ?? []).map((type) => ({
      mathodId: Number(method.id ?? key),
      typeId: Number(type.payt_id),
      name: type.payt_type_name,
    })),
  );

/** The catalogue as the rows of the filters' payment picker. */
export const paymentFilterOptions = (catalogue: readonly PaymentMethodGroup[]): PaymentFilterOption[] =>
  catalogue.map(({ id, name, paymentTypes }) => ({
    label: name,
    value: id,
    child: (paymentTypes ?? []).map((type) => ({ label: type.name, value: type.id })),
  }));
