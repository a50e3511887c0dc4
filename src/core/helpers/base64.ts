export const bytesToBase64 = (bytes: Uint8Array): string =>
  globalThis.btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

/** Throws for a text that is not Base64. */
export const base64ToBytes = (text: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(globalThis.atob(text), (letter) => letter.charCodeAt(0));

/** Base64 of the text's UTF-8 bytes; the platform's own function refuses letters beyond Latin-1. */
export const btoa = (text: string | number): string => bytesToBase64(new TextEncoder().encode(String(text)));
