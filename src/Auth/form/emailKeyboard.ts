import type { TextInputProps } from '@/components/inputs/TextInput';

/** The props that give an input the keyboard for e-mail addresses. */
export const emailKeyboard: TextInputProps = { keyboardType: 'email-address' };
