import { useSyncExternalStore } from 'react';

import { enTexts } from '@/i18n/added/en';
import { catalogsByLanguage } from '@/i18n/catalogsByLanguage';
import { isLanguageCode, type LanguageCode, selectableLanguages } from '@/i18n/selectableLanguages';
import type { TextArguments, TextKey } from '@/i18n/textKeys';
import { applyLanguage, preferredLanguage } from '@/platform/locales';

import { EventObserver } from './helpers/EventObserver';

export type Translate = <Key extends TextKey>(key: Key, ...values: TextArguments<Key>) => string;

type Texts = Partial<Record<string, Partial<Record<string, string>>>>;
type Values = Partial<Record<string, string | number>>;

const english: Texts = enTexts;

const createTranslate = (texts: Texts): Translate => {
  // Holds the texts before their placeholders are filled, so it never outgrows the catalog.
  const cache = new Map<string, string>();

  const lookUp = (key: string): string => {
    const [namespace = '', name = ''] = key.split('.');
    const text = texts[namespace]?.[name] ?? english[namespace]?.[name] ?? key;
    cache.set(key, text);
    return text;
  };

  // One pass, so that a value that holds "%{" or "$&" shows as it is.
  return (key: string, ...[values]: [Values?]) =>
    (cache.get(key) ?? lookUp(key)).replace(/%\{(\w+)\}/g, (_, name: string) => String(values?.[name] ?? ''));
};

const changes = new EventObserver();
let active = { language: 'en' as LanguageCode, translate: createTranslate(english) };
let wanted: LanguageCode = 'en';

const selectable = (code = ''): LanguageCode => {
  const lowerCase = code.toLowerCase();
  return isLanguageCode(lowerCase) ? lowerCase : 'en';
};

/** The text in the active language, for code outside components. */
export const translate: Translate = (key, ...values) => active.translate(key, ...values);

/** Gives another function for each language, so that everything computed from it is drawn again. */
export const useTranslate = (): Translate => useSyncExternalStore(changes.subscribe, () => active.translate);

/** Activates a selectable language, English for any other. When its catalog can't be fetched, the texts stay. */
export const setLocale = async (code: string): Promise<void> => {
  const language = selectable(code);
  wanted = language;
  const catalog = await catalogsByLanguage[language]().catch(() => undefined);
  if (!catalog || language !== wanted) return;
  applyLanguage(selectableLanguages[language]);
  if (language === active.language) return;
  active = { language, translate: createTranslate(catalog) };
  changes.broadcast();
};

const TEXTS_PATIENCE_MS = 5000;

/**
 * For a step that goes on in the new language. In a browser the texts come over the network: those that hang are not
 * waited for much longer, and show once they have come.
 */
export const awaitLocale = (code: string) =>
  new Promise<void>((goOn) => {
    const timer = setTimeout(goOn, TEXTS_PATIENCE_MS);
    void setLocale(code).then(() => {
      clearTimeout(timer);
      goOn();
    });
  });

/** The device's first language, selectable or not. Some Android versions call Indonesian "in". */
export const getDeviceLanguage = (): string | undefined => preferredLanguage()?.toLowerCase().replace(/^in$/, 'id');

/** The device's first language if it is a selectable one, else English. */
export const getLocales = (): LanguageCode => selectable(getDeviceLanguage());
