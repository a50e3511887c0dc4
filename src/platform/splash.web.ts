// The page's own first words are the splash: they stand until they are taken away.
export const keepSplash = (): void => undefined;

export const hideSplash = (): void => document.getElementById('splash')?.remove();
