import * as Clipboard from 'expo-clipboard';

/** Whether the text reached the clipboard. */
export const copyText = (text: string): Promise<boolean> => Clipboard.setStringAsync(text).catch(() => false);

/** Empty when the clipboard holds no text; undefined when it may not be read. */
export const pasteText = (): Promise<string | undefined> => Clipboard.getStringAsync().catch(() => undefined);
