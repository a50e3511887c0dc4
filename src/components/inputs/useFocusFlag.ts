import { useState } from 'react';
import type { TextInputEndEditingEvent } from 'react-native';

/** Whether an input is being edited, with the two handlers that keep the flag. */
export function useFocusFlag(onEndEditing?: (event: TextInputEndEditingEvent) => void) {
  const [isFocused, setFocused] = useState(false);
  const focusHandlers = {
    onFocus: () => setFocused(true),
    onEndEditing: (event: TextInputEndEditingEvent) => {
      setFocused(false);
      onEndEditing?.(event);
    },
  };
  return { isFocused, focusHandlers };
}
