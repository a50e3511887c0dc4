import * as Clipboard from 'expo-clipboard';

/** Whether the text reached the clipboard. */
export const copyText = (text: string): Promise<boolean> => Clipboard.setStringAsync(text).catch(() => false);

/** Empty when the clipboard holds no text or may not be read. */
export const pasteText = (): Promise<string> => Clipboard.getStringAsync().catch(() => '');
