import { enTexts } from './added/en';

/** Loads a language's catalog with its added texts. Only English is part of the start; the others are fetched when chosen. */
export const catalogsByLanguage = {
  en: async () => enTexts,
  ru: async () => (await import('./added/ru')).ruTexts,
  zh: async () => (await import('./added/zh')).zhTexts,
  es: async () => (await import('./added/es')).esTexts,
  id: async () => (await import('./added/id')).idTexts,

  // These cannot be chosen yet.
  bn: async () => (await import('./further/bn')).bnCatalog,
  cs: async () => (await import('./further/cs')).csCatalog,
  de: async () => (await import('./further/de')).deCatalog,
  fr: async () => (await import('./further/fr')).frCatalog,
  hi: async () => (await import('./further/hi')).hiCatalog,
  it: async () => (await import('./further/it')).itCatalog,
  ja: async () => (await import('./further/ja')).jaCatalog,
  km: async () => (await import('./further/km')).kmCatalog,
  ko: async () => (await import('./further/ko')).koCatalog,
  ms: async () => (await import('./further/ms')).msCatalog,
  my: async () => (await import('./further/my')).myCatalog,
  pt: async () => (await import('./further/pt')).ptCatalog,
  th: async () => (await import('./further/th')).thCatalog,
  tl: async () => (await import('./further/tl')).tlCatalog,
  tr: async () => (await import('./further/tr')).trCatalog,
};
