import { useState } from 'react';
import type { TextInputEndEditingEvent } from 'react-native';

/** Whether an input is being edited, with the two handlers that keep the flag. */
export function useFocusFlag(onEndEditing?: (event: TextInputEndEditingEvent) => void, disabled?: boolean) {
  const [isFocused, setFocused] = useState(false);
  // A browser takes the focus from an input that is disabled without telling.
  if (disabled && isFocused) setFocused(false);

  const focusHandlers = {
    onFocus: () => setFocused(true),
    onEndEditing: (event: TextInputEndEditingEvent) => {
      setFocused(false);
      onEndEditing?.(event);
    },
  };
  return { isFocused, focusHandlers };
}
