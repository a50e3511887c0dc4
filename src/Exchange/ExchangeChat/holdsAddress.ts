const ADDRESS = /[-a-z0-9@:%_+.~#?&/=]{2}\.[a-z]{2,4}\b/;

/** Whether a text holds what looks like a web or e-mail address. The chat does not send those. */
export const holdsAddress = (text: string): boolean => ADDRESS.test(text.toLowerCase());
