/** Phones carry their pictures with them. */
export const prefetchPicture = (_picture: number): void => undefined;
