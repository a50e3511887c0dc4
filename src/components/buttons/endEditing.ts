import { TextInput } from 'react-native';

/** The field's end-of-editing event comes back from the native side a few frames after the blur. */
const settlingTime = 100;

/** Takes the focus from the field being edited, and gives the milliseconds it needs to settle; null without one. */
export function endEditing(): number | null {
  const field = TextInput.State.currentlyFocusedInput();
  if (!field) return null;
  TextInput.State.blurTextInput(field);
  return settlingTime;
}
