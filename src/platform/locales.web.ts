/** The code of the browser's first preferred language, such as "pt". */
export const preferredLanguage = (): string | undefined => navigator.language?.match(/^[a-z]+/i)?.[0];

export const applyLanguage = ({ langTag, isRTL }: { langTag: string; isRTL: boolean }): void => {
  document.documentElement.lang = langTag;
  document.documentElement.dir = isRTL ? 'rtl' : 'ltr';
};
