import { useState } from 'react';

/** A form's state, and `apply`, which makes a handler of a rule: that takes the form and a value, and gives the next form. */
export function useFormState<Form>(empty: Form) {
  const [form, setForm] = useState(empty);
  const apply =
    <Value>(rule: (form: Form, value: Value) => Form) =>
    (value: Value) =>
      setForm((current) => rule(current, value));
  return [form, apply] as const;
}
