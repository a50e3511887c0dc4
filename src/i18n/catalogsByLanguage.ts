import { enCatalog } from './en';
import type { LanguageCode } from './selectableLanguages';
import type { Catalog } from './textKeys';

/** Loads the catalog of a language. Only English is part of the start; the others are fetched when chosen. */
export const catalogsByLanguage: Record<LanguageCode, () => Promise<Catalog>> = {
  en: async () => enCatalog,
  ru: async () => (await import('./ru')).ruCatalog,
  zh: async () => (await import('./zh')).zhCatalog,
  es: async () => (await import('./es')).esCatalog,
  id: async () => (await import('./id')).idCatalog,
};
