import type { TextInputProps } from '@/components/inputs/TextInput';

/** `keyboardType` would make it an input of the type "email", whose value has a Cyrillic domain turned into Punycode. */
export const emailKeyboard: TextInputProps = {
  ref: (input) => (input as unknown as HTMLElement | null)?.setAttribute('inputmode', 'email'),
};
