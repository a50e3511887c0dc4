/** For an input of a code word: neither the keyboard nor a browser may learn it. */
export const unremembered = { autoCorrect: false, spellCheck: false, autoComplete: 'off' } as const;
