/** Only the keyboards of iOS need a bar to be put away. */
export function InputAccessoryView(_props: { nativeID?: string }) {
  return null;
}
