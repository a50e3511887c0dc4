import { catalogsByLanguage } from './catalogsByLanguage';
import { sameAsEnglish, settledFragments, settledTexts, simplifiedChinese, type Translation } from './glossary.fixture';
import { isLanguageCode, type LanguageCode } from './selectableLanguages';

type Code = keyof typeof catalogsByLanguage;
type Texts = Record<string, string>;

const translations: Translation[] = ['ru', 'zh', 'es', 'id'];
const languages: LanguageCode[] = ['en', ...translations];

/** All texts of a language by their dotted keys. */
async function load(language: Code): Promise<Texts> {
  const namespaces: Record<string, Texts> = await catalogsByLanguage[language]();
  return Object.fromEntries(
    Object.entries(namespaces).flatMap(([namespace, texts]) =>
      Object.entries(texts).map(([name, text]) => [`${namespace}.${name}`, text]),
    ),
  );
}

/** The keys whose text meets a condition, which also gets the English text. */
async function keysWhere(language: Code, meets: (text: string, english: string) => boolean) {
  const [texts, english] = await Promise.all([load(language), load('en')]);
  return Object.keys(texts)
    .filter((key) => meets(texts[key] ?? '', english[key] ?? ''))
    .sort();
}

const found = (pattern: RegExp, text: string) => (text.match(pattern) ?? []).sort().join();

describe.each(languages)('the catalog %s', (language) => {
  it('has no empty text and no broken placeholder', async () => {
    const isBroken = (text: string) => /%\{|％\{|\{\w+\}/.test(text.replace(/%\{\w+\}/g, ''));
    expect(await keysWhere(language, (text) => !text.trim() || isBroken(text))).toEqual([]);
  });

  it('keeps the settled terms', async () => {
    expect(await load(language)).toMatchObject(settledTexts[language]);
  });

  it('leaves room for the link that follows the text about the club', async () => {
    expect((await load(language))['integrationKelmClub.textBeforeLinkKelm']).toMatch(/[ (]$/);
  });
});

describe.each(translations)('the translation %s', (language) => {
  it('has the keys of English', async () => {
    expect(Object.keys(await load(language)).sort()).toEqual(Object.keys(await load('en')).sort());
  });

  it.each([
    ['placeholders', /%\{\w+\}/g],
    ['names of the product and the club', /VORDA\.pro|VORDA|Vorda|KELM/g],
    ['tickers', /\b(BTC|USDT|PZM|ZIZ|ZOR|BEP20)\b/g],
  ])('carries the %s of the English text', async (_, pattern) => {
    expect(await keysWhere(language, (text, english) => found(pattern, text) !== found(pattern, english))).toEqual([]);
  });

  it('carries every figure of the English text', async () => {
    const figures = (text: string): string[] => text.replace(/(\d)[.,](?=\d)/g, '$1').match(/\d+/g) ?? [];
    const lacksOne = (text: string, english: string) => figures(english).some((one) => !figures(text).includes(one));
    expect(await keysWhere(language, lacksOne)).toEqual([]);
  });

  it('keeps the settled fragments', async () => {
    const texts = await load(language);
    const lost = Object.entries(settledFragments[language]).filter(([key, part]) => !texts[key]?.includes(part));
    expect(lost).toEqual([]);
  });

  it('reads as English only where it is meant to', async () => {
    expect(await keysWhere(language, (text, english) => text === english)).toEqual([...sameAsEnglish[language]].sort());
  });

  it('breaks lines where English does, but for the texts with a layout of their own', async () => {
    const ownLayout = {
      ru: [],
      zh: ['integrationKelmClub.textAfterLinkKelm'],
      es: ['commissions.withdrawalCommission', 'integrationKelmClub.textAfterLinkKelm'],
      id: ['commissions.withdrawalCommission', 'integrationKelmClub.textAfterLinkKelm'],
    };
    const differs = (text: string, english: string) => found(/\n+/g, text) !== found(/\n+/g, english);
    expect(await keysWhere(language, differs)).toEqual(ownLayout[language]);
  });

  it('never swaps buying and selling', async () => {
    const words = {
      ru: { buy: /покуп|купи|купл/i, sell: /прода/i },
      zh: { buy: /買/, sell: /賣|售/ },
      es: { buy: /\bcompra/i, sell: /\bvend|\bventa/i },
      id: { buy: /beli/i, sell: /jual/i },
    }[language];
    const swaps = (text: string, english: string) => {
      const buys = /buy|purchas/i.test(english);
      const sells = /sell|sale|sold/i.test(english);
      return buys !== sells && (buys ? words.sell : words.buy).test(text);
    };
    expect(await keysWhere(language, swaps)).toEqual([]);
  });
});

describe('scripts', () => {
  it.each([
    ['ru', /\p{Script=Cyrillic}/u],
    ['zh', /\p{Script=Han}/u],
  ] as const)('%s is written in its own letters', async (language, letter) => {
    const exempt: string[] = [...sameAsEnglish[language], ...Object.keys(settledTexts[language])];
    const foreign = await keysWhere(language, (text) => !letter.test(text));
    expect(foreign.filter((key) => !exempt.includes(key))).toEqual([]);
  });

  it('Indonesian has no diacritics', async () => {
    expect(await keysWhere('id', (text) => /\p{Mark}/u.test(text.normalize('NFD')))).toEqual([]);
  });

  it('Chinese is traditional, save a few texts', async () => {
    const frequentSimplified = /[这币时无储复须请输账户认设选择确发钱额买卖单价码错误关开]/;
    expect(await keysWhere('zh', (text) => frequentSimplified.test(text))).toEqual([...simplifiedChinese].sort());
  });
});

const further = (Object.keys(catalogsByLanguage) as Code[]).filter((code) => !isLanguageCode(code));

describe.each(further)('the further catalog %s', (language) => {
  it('has the older keys, thirteen of them without a text', async () => {
    expect(Object.keys(await load(language))).toHaveLength(1144);
    expect(await keysWhere(language, (_, english) => !english)).toEqual(['signUp.userAgreement']);
    expect(await keysWhere(language, (text) => !text)).toEqual([
      'address.inputIsCurrentlyUnavailable',
      'address.zizAddressForStorageHasBeenAdded',
      'addressInfo.memoCopied',
      'addressInfo.youMustProvideAddressAndMemo',
      'common.doNotShowAnymore',
      'common.paste',
      'exchangeDetail.tradingIsNotAvailableAtTheMoment',
      'settings.areYouSureToDeleteAccountPermanently?',
      'settings.ccyAddress',
      'settings.deleteAccount?',
      'settings.deleteAccountPermanently',
      'settings.enterZIZAddressToTransferCoins',
      'settings.zizAddressForBurning',
    ]);
  });

  it('carries the placeholders of the English text', async () => {
    const placeholders = (text: string) => found(/%\{\w+\}/g, text);
    const differing = await keysWhere(
      language,
      (text, english) => !!text && placeholders(text) !== placeholders(english),
    );
    // Turkish names the order's amount and coin inside its question.
    expect(differing).toEqual(language === 'tr' ? ['exchangeDetail.cancelSellOrder'] : []);
  });
});
