const ADDRESS = /[-a-z0-9@:%_+.~#?&/=]{2}\.[a-z]{2,4}\b/;
/** One letter before the point may also be an amount, as in "3.btc"; a path shows that it is none. */
const SHORT_ADDRESS = /[a-z0-9]\.[a-z]{2,4}\//;

/** Whether a text holds what looks like a web or e-mail address. The chat does not send those. */
export const holdsAddress = (text: string): boolean =>
  [ADDRESS, SHORT_ADDRESS].some((address) => address.test(text.toLowerCase()));
