export type PickerValue = string | number | null | undefined;

export type PickerEntry<Value extends PickerValue = PickerValue> = {
  label: string;
  /** Unique in its list, and compared strictly: "1" is not 1. */
  value: Value;
  rightLabel?: string;
};

/** 0 is a value like any other. */
export const isEmptyValue = (value: PickerValue): boolean => value === '' || value === null || value === undefined;

/** Takes digits and punctuation out of a search text. */
export const cleanSearch = (typed: string): string => typed.replace(/[\d`~!@#$%^&*()_|+\-=?;:'",.<>{}[\]\\/]/g, '');

export const filterEntries = <Entry extends { label: string }>(list: readonly Entry[], search: string): Entry[] =>
  list.filter(({ label }) => label.toUpperCase().includes(search.toUpperCase()));
