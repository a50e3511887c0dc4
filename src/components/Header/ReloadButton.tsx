/** Only a browser needs it: on phones the user reloads by pulling. */
export const ReloadButton = (_look: { color?: string }) => null;
