import enFlag from '@/assets/img/flags/en.png';
import esFlag from '@/assets/img/flags/es.png';
import idFlag from '@/assets/img/flags/id.png';
import ruFlag from '@/assets/img/flags/ru.png';
import zhFlag from '@/assets/img/flags/zh.png';

export type LanguageCode = 'en' | 'ru' | 'zh' | 'es' | 'id';

type SelectableLanguage = {
  langTag: LanguageCode;
  /** The language's name in itself, so that its speakers find it whatever language is active. */
  name: string;
  img: number;
  isRTL: boolean;
};

/** The languages a user can choose, in the order of the lists. */
export const selectableLanguages: Record<LanguageCode, SelectableLanguage> = {
  en: { langTag: 'en', name: 'English', img: enFlag, isRTL: false },
  ru: { langTag: 'ru', name: 'Русский', img: ruFlag, isRTL: false },
  zh: { langTag: 'zh', name: '中文', img: zhFlag, isRTL: false },
  es: { langTag: 'es', name: 'Español', img: esFlag, isRTL: false },
  id: { langTag: 'id', name: 'Indonesia', img: idFlag, isRTL: false },
};

export function isLanguageCode(code: string): code is LanguageCode {
  return Object.keys(selectableLanguages).includes(code);
}
