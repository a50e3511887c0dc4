import { changePaymentSelection, type PaymentChange, type PaymentFilterOption } from './paymentSelection';

const debit = { label: 'debit', value: 1 };
const credit = { label: 'credit', value: 2 };
const prepaid = { label: 'prepaid', value: 3 };
const wire = { label: 'wire', value: 4 };
const cards = { label: 'cards', value: 1, child: [debit, credit, prepaid] };
const bank = { label: 'bank', value: 2, child: [wire] };

type Lists = [methods: PaymentFilterOption[], types: PaymentFilterOption[]];
const selection = ([selectedPaymentMethod, selectedPaymentType]: Lists) => ({
  selectedPaymentMethod,
  selectedPaymentType,
});

// oxfmt-ignore
test.each<[string, Lists, PaymentChange, Lists]>([
  ['a whole method replaces its single types', [[], [debit, wire]], { kind: 'addMethod', method: cards }, [[cards], [wire]]],
  ['a method is known by its id', [[{ ...cards, label: 'карты' }, bank], []], { kind: 'removeMethod', method: cards }, [[bank], []]],
  ['a type goes to the end', [[], [wire]], { kind: 'addType', type: debit }, [[], [wire, debit]]],
  ['a whole method that loses a type leaves the others', [[cards], [wire]], { kind: 'removeType', type: credit, method: cards }, [[], [wire, debit, prepaid]]],
  ['a method goes with its only type', [[bank], []], { kind: 'removeType', type: wire, method: bank }, [[], []]],
  ['a single type goes alone', [[], [debit, credit]], { kind: 'removeType', type: debit, method: cards }, [[], [credit]]],
  ['a chip names no method', [[bank], [debit]], { kind: 'removeType', type: debit }, [[bank], []]],
  ['a partly ticked method takes only its own types along', [[], [debit, wire]], { kind: 'removeTypes', method: cards }, [[], [wire]]],
  ['clearing leaves nothing', [[bank], [debit]], { kind: 'clear' }, [[], []]],
])('%s', (_name, before, change, after) => {
  expect(changePaymentSelection(selection(before), change)).toEqual(selection(after));
});
