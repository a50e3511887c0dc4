/** SHA-256 in hexadecimal: the one digest of the application, which the service uses for channel names too. */
export const digest = async (text: string): Promise<string> => (await import('./ciphers')).sha256Hex(text);
