// The page's own first words are the splash, and the first draw replaces them.
export const keepSplash = (): void => undefined;
export const hideSplash = (): void => undefined;
