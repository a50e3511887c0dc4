/*
 * Holds the catalogue of countries, cities and ways to pay, and answers the requests that list it.
 * Names are kept in English and Russian, and `say` picks between them when a reply is made.
 * `asMethods` groups ways under their methods, for the catalogue as well as for an offer's own
 * ways, and `paymentFilter` turns a request into a test for such ways. Cash is the special case:
 * its ways may stand for cities, so the filter knows them by their method and not by their id.
 */
import type { Call, Words } from '../frame/call';
import type { SandboxModule } from '../frame/module';
import { success, successData } from '../frame/replies';
import { fiatList } from './fiatCurrencies';

type City = [title: Words, region: Words];
/**
 * A city has no id of its own: its place in `cities` makes it. Append new cities at the end, since
 * one put in the middle would shift the ids of those after it.
 */
export type Country = { id: number; code: string; name: Words; cities: City[] };

/** One way to pay: a payment type of the catalogue, or a city for cash. */
export type PaymentWay = { id: number; method: number; name: Words };

// prettier-ignore
export const countries: Country[] = [
  { id: 1, code: 'RU', name: ['Russia', 'Россия'], cities: [
    [['Moscow', 'Москва'], ['Moscow', 'Москва']],
    [['Saint Petersburg', 'Санкт-Петербург'], ['Leningrad Oblast', 'Ленинградская область']],
    [['Kazan', 'Казань'], ['Tatarstan', 'Татарстан']],
    [['Novosibirsk', 'Новосибирск'], ['Novosibirsk Oblast', 'Новосибирская область']],
    [['Petropavlovsk-Kamchatsky', 'Петропавловск-Камчатский'], ['Kamchatka Krai', 'Камчатский край']],
  ] },
  { id: 2, code: 'KZ', name: ['Kazakhstan', 'Казахстан'], cities: [
    [['Almaty', 'Алматы'], ['Almaty Region', 'Алматинская область']],
    [['Astana', 'Астана'], ['Akmola Region', 'Акмолинская область']],
  ] },
  { id: 3, code: 'ID', name: ['Indonesia', 'Индонезия'], cities: [
    [['Jakarta', 'Джакарта'], ['Java', 'Ява']],
    [['Denpasar', 'Денпасар'], ['Bali', 'Бали']],
  ] },
  { id: 4, code: 'PT', name: ['Portugal', 'Португалия'], cities: [
    [['Lisbon', 'Лиссабон'], ['Lisbon District', 'Округ Лиссабон']],
    [['Porto', 'Порту'], ['Porto District', 'Округ Порту']],
  ] },
  { id: 5, code: 'US', name: ['United States of America', 'Соединённые Штаты Америки'], cities: [
    [['New York', 'Нью-Йорк'], ['New York', 'Нью-Йорк']],
    [['Portland', 'Портленд'], ['Oregon', 'Орегон']],
    [['Chicago', 'Чикаго'], ['Illinois', 'Иллинойс']],
  ] },
  { id: 6, code: 'UA', name: ['Ukraine', 'Украина'], cities: [
    [['Kyiv', 'Киев'], ['Kyiv Oblast', 'Киевская область']],
  ] },
  { id: 7, code: 'CN', name: ['China', 'Китай'], cities: [
    [['Shenzhen', 'Шэньчжэнь'], ['Guangdong', 'Гуандун']],
  ] },
];

/**
 * Marks a way as cash. `paymentFilter` depends on it to tell a city's id from that of a payment
 * type.
 */
export const cashMethod = 1;
/** What the filters call every cash way, whatever its city. */
const cashType = 11;

/**
 * Replies list the methods in this order, because `asMethods` walks this list and not the ways.
 */
export const paymentMethods: { id: number; name: Words }[] = [
  { id: cashMethod, name: ['Cash', 'Наличные'] },
  { id: 2, name: ['Bank cards', 'Банковские карты'] },
  { id: 3, name: ['Bank transfer', 'Банковский перевод'] },
  { id: 4, name: ['Electronic money', 'Электронные деньги'] },
  { id: 5, name: ['Money transfers', 'Денежные переводы'] },
  { id: 9, name: ['Mobile payments', 'Мобильные платежи'] },
];

/**
 * Each `method` has to be an id from `paymentMethods`; a type with another one would silently drop
 * out of what `asMethods` returns.
 */
export const paymentTypes: PaymentWay[] = [
  { id: cashType, method: cashMethod, name: ['In person', 'При встрече'] },
  { id: 21, method: 2, name: ['Debit card', 'Дебетовая карта'] },
  { id: 22, method: 2, name: ['Credit card', 'Кредитная карта'] },
  { id: 23, method: 2, name: ['Prepaid card', 'Предоплаченная карта'] },
  { id: 31, method: 3, name: ['Northern Bank', 'Северный банк'] },
  { id: 32, method: 3, name: ['Harbour Savings and Trade Development Bank', 'Портовый банк сбережений и развития'] },
  { id: 41, method: 4, name: ['Online wallet', 'Онлайн-кошелёк'] },
  { id: 42, method: 4, name: ['Payment voucher', 'Платёжный ваучер'] },
  { id: 51, method: 5, name: ['Postal order', 'Почтовый перевод'] },
  { id: 91, method: 9, name: ['By phone number', 'По номеру телефона'] },
];

/**
 * The case of the code does not matter, so 'ru' finds Russia. An empty or unknown code gives
 * undefined, which the endpoints below answer with an empty list.
 */
export const countryByCode = (code: string) => countries.find((country) => country.code === code.toUpperCase());

/**
 * Mind the names of the fields: `cou_name` carries the code, such as KZ, and `country_name` the
 * readable name.
 */
export const asCountry = ({ say }: Call, { id, code, name }: Country) => ({
  cou_id: id,
  cou_name: code,
  country_name: say(...name),
});

export const asPaymentType = ({ say }: Call, { id, method, name }: PaymentWay) => ({
  payt_id: id,
  payt_type_name: say(...name),
  payt_method: method,
});

/** Those methods that have some of the ways, each with its own. */
export const asMethods = (call: Call, ways: PaymentWay[]) =>
  paymentMethods
    .map(({ id, name }) => ({
      id,
      name: call.say(...name),
      types: ways.filter(({ method }) => method === id).map((way) => asPaymentType(call, way)),
    }))
    .filter(({ types }) => types.length > 0);

/** Whether one of the ways is among the whole methods and single types that a list is filtered by. */
export const paymentFilter = ({ fields }: Call): ((ways: PaymentWay[]) => boolean) => {
  // A filter may come as a list, as a single value or as both; duplicates do no harm, as the
  // result is searched and tested for being empty. Empty texts go before the conversion, since
  // `Number('')` is 0 and would count as a choice. A text that is no number becomes NaN, which
  // still counts as a choice but matches no way.
  const chosen = (name: string) => [...fields.list(name), fields.text(name)].filter(Boolean).map(Number);
  const methods = chosen('paymentMethod');
  const types = chosen('paymentType');
  // A whole method or a single type is enough. A cash way with id 22 is found by type 11 but not
  // by type 22, which is the credit card.
  const isChosen = ({ id, method }: PaymentWay) =>
    methods.includes(method) || types.includes(method === cashMethod ? cashType : id);
  // The request is read once, and the returned test can then run over many offers. With nothing
  // chosen everything passes, even an empty list of ways; with a choice an empty list fails.
  return (ways) => methods.length + types.length === 0 || ways.some(isChosen);
};

/**
 * Buyers and sellers are offered the same list, so it goes out under both keys.
 */
const onBothSides = <Item>(list: Item[]) => success({ buy: list, sale: list });

/** The one catalogue of countries and ways to pay, for the filters, the offer editor and the profile. */
export const p2pFilters = {
  endpoints: {
    'GET /v2/mobile/p2p/payment-method': (call) =>
      success(
        asMethods(call, paymentTypes).map(({ id, name, types }) => ({
          id,
          name,
          paymentTypes: types.map((type) => ({ id: type.payt_id, name: type.payt_type_name })),
        })),
      ),

    'GET /v2/mobile/offer/payment-type-list': (call) =>
      success({ list: countryByCode(call.fields.text('country')) ? asMethods(call, paymentTypes) : [] }),

    'GET /v2/mobile/p2p/active-currency': (call) => onBothSides(fiatList(call)),
    'GET /v1/server-public/p2p/currency/active-fiat': (call) => successData(fiatList(call)),

    'GET /v2/mobile/p2p/active-country': (call) => onBothSides(countries.map((it) => asCountry(call, it))),
    'GET /v2/mobile/profile/country-list': (call) => success({ list: countries.map((it) => asCountry(call, it)) }),

    'GET /v2/mobile/base/cities-by-country': ({ fields, say }) => {
      // An empty search keeps all the cities of the country, because every name includes the empty
      // text.
      const search = fields.text('search').trim().toUpperCase();
      const cities = countryByCode(fields.text('country'))?.cities ?? [];
      // The search looks at title and region in both languages, whichever one the reply uses.
      // `flatMap` filters and numbers in one step, so the index is still that of the country's
      // full list: in the US, 'oregon' finds Portland with id 22, the id it also has without a
      // search. Filtering first would give it 21, which belongs to New York.
      return success(
        cities.flatMap(([title, region], index) =>
          [...title, ...region].some((name) => name.toUpperCase().includes(search))
            ? // Cities are counted apart from payment types, so an id may be that of both.
              [{ id: 21 + index, title: say(...title), region: say(...region) }]
            : [],
        ),
      );
    },
  },
} satisfies SandboxModule;
