import { storeReviewAccount } from '../config';

export const COUNT_ADDRESSES_IN_ONE_PAGE = 5;
export const MAX_COUNT_ADDRESSES = 5;
export const MAX_COUNT_ADDRESSES_FOR_TON_OR_WBTC = 1;

/** The store reviewers' account, for which the application runs in its reduced mode. */
export const APPLE_ACCOUNT = storeReviewAccount;

/** The price chart's locale by interface language; a language that is not listed takes "en". */
export const GRAPH_SUPPORTED_LANGUAGES: Readonly<Record<string, string>> = {
  ar: 'ar',
  tw: 'zh_TW',
  zh: 'zh',
  cs: 'cs',
  da: 'da_DK',
  nl: 'nl_NL',
  en: 'en',
  et: 'et_EE',
  fr: 'fr',
  de: 'de',
  el: 'el',
  he: 'he_IL',
  hu: 'hu_HU',
  id: 'id_ID',
  it: 'it',
  ja: 'ja',
  ko: 'ko',
  ms: 'ms_MY',
  no: 'no',
  fa: 'fa',
  pl: 'pl',
  pt: 'pt',
  ro: 'ro',
  ru: 'ru',
  sk: 'sk_SK',
  es: 'es',
  sv: 'sv',
  th: 'th',
  tr: 'tr',
  vi: 'vi',
};
