/** Phones have no keys of their own to listen to. */
export const onTypedKey =
  (_listener: (key: string) => void): (() => void) =>
  () => {};
