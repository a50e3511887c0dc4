export type PaymentFilterOption = {
  label: string;
  /** Entries with equal ids are the same entry, whatever language has named them. */
  value: number;
  /** A method's payment types. */
  child?: PaymentFilterOption[];
};

/** A method stands either whole among the methods, or by some of its types among the types. */
export type PaymentSelection = {
  selectedPaymentMethod: PaymentFilterOption[];
  selectedPaymentType: PaymentFilterOption[];
};

export type PaymentChange =
  | { kind: 'addMethod' | 'removeMethod' | 'removeTypes'; method: PaymentFilterOption }
  | { kind: 'addType'; type: PaymentFilterOption }
  | { kind: 'removeType'; type: PaymentFilterOption; method?: PaymentFilterOption }
  | { kind: 'clear' };

export type PaymentCallbacks = {
  onAddPaymentMethod: (method: PaymentFilterOption) => void;
  onRemovePaymentMethod: (method: PaymentFilterOption) => void;
  onAddPaymentType: (type: PaymentFilterOption, method: PaymentFilterOption) => void;
  onRemovePaymentType: (type: PaymentFilterOption, method?: PaymentFilterOption, isWhole?: boolean) => void;
  /** For the box of a partly ticked method. */
  onRemovePaymentsType?: (types: PaymentFilterOption[], method: PaymentFilterOption) => void;
  onClearPaymentFilter: () => void;
};

export const holds = (list: readonly PaymentFilterOption[], entry: PaymentFilterOption): boolean =>
  list.some(({ value }) => value === entry.value);

const without = (list: readonly PaymentFilterOption[] = [], gone: readonly PaymentFilterOption[] = []) =>
  list.filter((entry) => !holds(gone, entry));

const selectionOf = (
  selectedPaymentMethod: PaymentFilterOption[],
  selectedPaymentType: PaymentFilterOption[],
): PaymentSelection => ({
  selectedPaymentMethod,
  selectedPaymentType,
});

/** The selection rules of every filter by payment method. */
export function changePaymentSelection(selection: PaymentSelection, change: PaymentChange): PaymentSelection {
  const { selectedPaymentMethod: methods, selectedPaymentType: types } = selection;

  switch (change.kind) {
    case 'addMethod':
      return selectionOf([...without(methods, [change.method]), change.method], without(types, change.method.child));
    case 'removeMethod':
      return selectionOf(without(methods, [change.method]), types);
    case 'addType':
      return selectionOf(methods, [...without(types, [change.type]), change.type]);
    case 'removeType': {
      const { type, method } = change;
      if (!method || !holds(methods, method)) return selectionOf(methods, without(types, [type]));
      return selectionOf(without(methods, [method]), [...without(types, [type]), ...without(method.child, [type])]);
    }
    case 'removeTypes':
      return selectionOf(without(methods, [change.method]), without(types, change.method.child));
    case 'clear':
      return selectionOf([], []);
  }
}

/** The picker's two lists and six callbacks, for a caller that keeps the selection as one value. */
export function paymentPickerProps(
  selection: PaymentSelection,
  onChange: (next: PaymentSelection) => void,
): PaymentSelection & PaymentCallbacks {
  const apply = (change: PaymentChange) => onChange(changePaymentSelection(selection, change));
  return {
    ...selectionOf(selection.selectedPaymentMethod, selection.selectedPaymentType),
    onAddPaymentMethod: (method) => apply({ kind: 'addMethod', method }),
    onRemovePaymentMethod: (method) => apply({ kind: 'removeMethod', method }),
    onAddPaymentType: (type) => apply({ kind: 'addType', type }),
    onRemovePaymentType: (type, method) => apply({ kind: 'removeType', type, method }),
    onRemovePaymentsType: (_types, method) => apply({ kind: 'removeTypes', method }),
    onClearPaymentFilter: () => apply({ kind: 'clear' }),
  };
}
