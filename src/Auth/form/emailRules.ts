/** Only the end of the text is bound, so that an address like "name+tag@host.org" passes. */
const endsInAddress = (allowed: string) => {
  const pattern = new RegExp(`[${allowed}]@[${allowed}]+\\.[${allowed}]+$`);
  return (text: string) => pattern.test(text);
};

const ALLOWED = String.raw`a-zA-Zа-яА-Я0-9._\-`;

export const isSignUpEmail = endsInAddress(ALLOWED);
/** An existing account's address may also hold a backslash. */
export const isSignInEmail = endsInAddress(String.raw`${ALLOWED}\\`);
