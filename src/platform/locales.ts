import { getLocales } from 'expo-localization';
import { I18nManager } from 'react-native';

/** The code of the device's first preferred language, such as "pt". */
export const preferredLanguage = (): string | undefined => getLocales()[0]?.languageCode ?? undefined;

export const applyLanguage = ({ isRTL }: { langTag: string; isRTL: boolean }): void => {
  I18nManager.allowRTL(isRTL);
  I18nManager.forceRTL(isRTL);
};
