/** A phone takes the styles as they are. */
export const compileStylesWhenRead = (): void => undefined;
