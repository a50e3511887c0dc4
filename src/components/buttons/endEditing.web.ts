/** Takes the focus from the field being edited, and gives the milliseconds it needs to settle; null without one. */
export function endEditing(): number | null {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return null;
  field.blur();
  return 0;
}
