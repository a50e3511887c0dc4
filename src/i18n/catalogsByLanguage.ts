import { enTexts } from './added/en';
import type { LanguageCode } from './selectableLanguages';
import type { Texts } from './textKeys';

/** Loads a language's catalog with its added texts. Only English is part of the start; the others are fetched when chosen. */
export const catalogsByLanguage: Record<LanguageCode, () => Promise<Texts>> = {
  en: async () => enTexts,
  ru: async () => (await import('./added/ru')).ruTexts,
  zh: async () => (await import('./added/zh')).zhTexts,
  es: async () => (await import('./added/es')).esTexts,
  id: async () => (await import('./added/id')).idTexts,
};
