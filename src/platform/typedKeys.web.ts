const isForField = ({ target }: KeyboardEvent) => target instanceof Element && target.matches('input, textarea');

/** Hears the physical keyboard ("7", "Backspace"), save shortcuts and what is typed into a field. Returns how to stop. */
export const onTypedKey = (listener: (key: string) => void): (() => void) => {
  const hear = (event: KeyboardEvent) => {
    // A digit that is held down would fill a PIN and use up an attempt.
    const isHeldDigit = event.repeat && event.key !== 'Backspace';
    if (!(event.ctrlKey || event.metaKey || event.altKey || isHeldDigit || isForField(event))) listener(event.key);
  };
  document.addEventListener('keydown', hear);
  return () => document.removeEventListener('keydown', hear);
};
