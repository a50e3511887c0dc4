// A colon before a port number begins no scheme.
const SCHEME = /^[a-z][a-z\d+.-]*:(?!\d+(?:[/?#]|$))/i;

/** The address to load; undefined for a scheme other than http and https. Phones load no plain http, so none is guessed. */
export function pageAddress(url: string): string | undefined {
  const text = url.trim();
  if (/^https?:\/\//i.test(text)) return text;
  return !text || SCHEME.test(text) ? undefined : `https://${text}`;
}
