/*
 * Answers requests about user profiles: the profile itself, trading statistics, reviews, the lists
 * a profile form chooses from, and changes to one's own profile. The name lives on the account,
 * while country, time zone and languages live in a per-account record that seeding fills and the
 * change request overwrites. Reading requests find the account by an id in the fields, then shape
 * it for the answer. Statistics and older reviews are computed from the trader's standing on each
 * request rather than stored, so the same standing gives the same figures.
 */
import type { Account } from '../frame/accounts';
import type { Call, Words } from '../frame/call';
import { day, hour, minute, timeText } from '../frame/clock';
import { accountState, type SandboxModule } from '../frame/module';
import { pageOf, refusal, success } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';
import { fiatList } from './fiatCurrencies';
import { asCountry, countries, countryByCode } from './p2pFilters';
import {
  isOnline,
  operationsOf,
  type Rate,
  ratingOf,
  residentAt,
  residentsOf,
  type Review,
  standingOf,
} from './traders';

const pageSize = 10;
const longestName = 20;
/**
 * Counted in seconds, like the clock units, so it needs a factor of 1000 before it is added to a
 * timestamp.
 */
const year = 365 * day;

const languages: Record<string, Words> = {
  EN: ['English', 'Английский'],
  RU: ['Russian', 'Русский'],
  ZH: ['Chinese', 'Китайский'],
  ES: ['Spanish', 'Испанский'],
  ID: ['Indonesian', 'Индонезийский'],
  PT: ['Portuguese', 'Португальский'],
  DE: ['German', 'Немецкий'],
  FR: ['French', 'Французский'],
  KK: ['Kazakh', 'Казахский'],
  UK: ['Ukrainian', 'Украинский'],
};

/**
 * Whole hours from -12 to +12. Code -3 becomes "-03:00" and 0 becomes "+00:00".
 */
const timeZones = Array.from({ length: 25 }, (_, index) => index - 12).map((code) => ({
  code,
  time: `${code < 0 ? '-' : '+'}${String(Math.abs(code)).padStart(2, '0')}:00`,
}));

const rateWords: Record<Rate, Words> = { 1: ['Good', 'Хорошо'], 2: ['Medium', 'Средне'], 3: ['Bad', 'Плохо'] };

/**
 * An empty text stands for a rating left without words. The texts of a rating repeat in turn, so
 * the fifth good review has the first text again.
 */
const pastTexts: Record<Rate, string[]> = {
  1: [
    'Fast and friendly.',
    '',
    'Всё отлично, рекомендую!',
    'My bank held the transfer up for an hour, and the other side waited patiently and kept in touch all that time. I would gladly trade again.',
  ],
  2: ['It went through, but slowly.', ''],
  3: ['Did not answer for a day.'],
};

type Details = { country?: string; timeZone?: number; languages: string[]; subLanguages: string[] };

/**
 * Seeding and the change request modify the returned object in place, so later calls for the same
 * account have to give that same object.
 */
const detailsOf = accountState((): Details => ({ languages: ['EN'], subLanguages: [] }));

/** Seconds, minutes, hours, and days with all that is above them. */
const split = (seconds: number) => [
  seconds % minute,
  Math.floor((seconds % hour) / minute),
  Math.floor((seconds % day) / hour),
  Math.floor(seconds / day),
];

const requireUser = ({ sandbox, fields, userOrGuest, say }: Call, field = 'id'): Account => {
  // Guests may read a profile, but a token that does not hold is refused.
  userOrGuest();
  // The field name varies because reviews send the id as `user_id`, while the other requests send
  // `id`.
  const account = sandbox.accounts.byId(fields.integer(field));
  if (!account) throw refusal(say('The user was not found', 'Пользователь не найден'));
  return account;
};

/**
 * A code that is not in the table serves as its own name in both languages.
 */
const asLanguage = ({ say }: Call, code: string) => ({ code, name: say(...(languages[code] ?? [code, code])) });

/**
 * Builds the profile as this caller may see it: the e-mail is filled in only when the caller asks
 * for their own account.
 */
const asInfo = (call: Call, account: Account) => {
  const isOwn = account === call.userOrGuest();
  // Owners count as online while they look at themselves, which also makes `updated` four zeros
  // instead of the time away.
  const online = isOwn || isOnline(call.sandbox, account);
  const { awaySeconds, joinedAt, cancelled } = standingOf(account);
  const details = detailsOf(account);
  const country = countryByCode(details.country ?? '');
  // Timestamps are in milliseconds and `split` takes seconds. An age of exactly 400 days gives
  // `created` as [0, 0, 0, 35, 1]: 35 days left over after one year.
  const age = Math.floor((call.sandbox.clock.now() - joinedAt) / 1000);
  return {
    id: account.id,
    name: account.name,
    email: isOwn ? account.email : undefined,
    online,
    updated: split(online ? 0 : awaySeconds),
    created: [...split(age % year), Math.floor(age / year)],
    country: country && asCountry(call, country),
    timezone: timeZones.find(({ code }) => code === details.timeZone),
    language: details.languages.map((code) => asLanguage(call, code)),
    sub_language: details.subLanguages,
    canceled_orders_count: cancelled,
  };
};

/** One review for each of the ratings that a user starts with, good and bad ones spread evenly. */
const pastReviews = (sandbox: Sandbox, account: Account): Review[] =>
  ([1, 2, 3] as const)
    .flatMap((rate) => {
      // Ratings start at 1 and the array at 0. A missing count gives no reviews.
      const count = standingOf(account).pastRatings[rate - 1] ?? 0;
      // Places lie between 0 and 1, whatever the count. Two good reviews get 0.15 and 0.65 and a
      // single bad one 0.3, so sorting puts the bad one between them. A lower place also means a
      // later date: 0.15 falls 1.7 years after joining, 0.65 only 0.7 years after, so the list
      // runs from newest to oldest.
      return Array.from({ length: count }, (_, index) => ({ rate, index, place: (index + 0.3) / count }));
    })
    .sort((a, b) => a.place - b.place)
    .map(({ rate, index, place }, position) => ({
      id: position,
      author: residentAt(sandbox, residentAt(sandbox, position) === account ? position + 1 : position),
      side: position % 2 ? 'seller' : 'buyer',
      rate,
      text: pastTexts[rate][index % pastTexts[rate].length] ?? '',
      at: standingOf(account).joinedAt + (1 - place) * 2 * year * 1000,
      coin: position % 3 ? 'USDT' : 'BTC',
      amount: position % 3 ? String(125 * (position + 1)) : '0.01234567',
      dealSeconds: position % 7 ? 300 + 47 * (position % 40) : day + 3 * minute + 5,
    }));

/**
 * The `user_` fields describe the author of the review, not the user whose reviews are read.
 */
const asReview = ({ say }: Call, { author, side, rate, text, at, coin, amount, dealSeconds }: Review) => ({
  type: side,
  sum: Number(amount),
  ccy: coin,
  rate,
  rate_text: say(...rateWords[rate]),
  user_id: author.id,
  user_name: author.name,
  user_amount_operations: operationsOf(author),
  user_rating: ratingOf(author),
  review: text,
  create_time: timeText(at),
  exec_time: split(dealSeconds),
});

/**
 * Checks the whole form before refusing, so that one answer names each wrong field. Nothing is
 * saved here.
 */
const readDetails = ({ fields, say }: Call) => {
  const name = fields.text('name').trim();
  const country = fields.text('country');
  const timeZone = fields.integer('timezone');
  // Drops empty entries and ignores case: "pt" and "" together become just PT. A list left empty
  // passes the check below.
  const codes = fields.list('language').flatMap((code) => (code ? [code.toUpperCase()] : []));
  const notListed = [say('Choose from the list', 'Выберите значение из списка')];
  const errors: Record<string, string[]> = {};
  // The name is already trimmed, so spaces alone count as no name.
  if (!name || name.length > longestName)
    errors.name = [say(`A name has 1–${longestName} characters`, `В имени должно быть 1–${longestName} символов`)];
  // The country may be left empty, but the time zone below has to be one from the list.
  if (country && !countryByCode(country)) errors.country = notListed;
  if (!timeZones.some(({ code }) => code === timeZone)) errors.timezone = notListed;
  if (codes.some((code) => !Object.hasOwn(languages, code))) errors.language = notListed;
  if (Object.keys(errors).length > 0) throw refusal(errors);
  // Apart from `name`, the keys are those of `Details`, which lets the caller assign the rest as
  // it is. Sub-languages are free text, and only empty ones are dropped.
  return { name, country, timeZone, languages: codes, subLanguages: fields.list('sub_language').filter(Boolean) };
};

export const profiles = {
  seed(sandbox) {
    // Overwrites only the fields given; the others keep their defaults, as the sub-languages of
    // boris do.
    const seed = (account: Account, details: Partial<Details>) => Object.assign(detailsOf(account), details);
    const { accounts } = sandbox;
    seed(accounts.seeded('anna'), {
      country: 'PT',
      timeZone: 0,
      languages: ['EN', 'RU', 'PT'],
      subLanguages: ['catalan'],
    });
    seed(accounts.seeded('boris'), { country: 'KZ', timeZone: 5, languages: ['RU', 'EN'] });
    // The remainder can be one past the last country, so one resident in each round has none. Time
    // zones run from -6 to 8, all of them in the table above.
    residentsOf(sandbox).forEach((account, index) =>
      seed(account, { country: countries[index % (countries.length + 1)]?.code, timeZone: (index % 15) - 6 }),
    );
  },

  endpoints: {
    'GET /v2/mobile/profile/profile': (call) => success({ user: { info: asInfo(call, requireUser(call)) } }),

    'GET /v2/mobile/profile/statistic': (call) => {
      const account = requireUser(call);
      const operations = operationsOf(account);
      // A user without operations has no times to average, so each of them is 0.
      const average = (seconds: number) => (operations > 0 ? seconds : 0);
      // The figures grow with the number of operations: ten of them give a sum of 4123.7 and 7
      // partners.
      const statistic = {
        rating: ratingOf(account),
        amount_operations: operations,
        sum: (operations * 41_237) / 100,
        amount_partners: Math.ceil(operations * 0.7),
        execution_time: average(7 * minute + (account.id % 50)),
        reaction_time: average(65),
        // Those who cancel are slow, too.
        transaction_time: average(standingOf(account).cancelled > 0 ? day + hour + 61 : 14 * minute),
        confirmation_time: average(42),
      };
      return success({ statistic });
    },

    'GET /v2/mobile/profile/reviews': (call) => {
      const account = requireUser(call, 'user_id');
      const filter = call.fields.integer('filter');
      // Reviews kept in the standing come before the generated ones, and paging runs over both as
      // one list.
      const all = [...standingOf(account).reviews, ...pastReviews(call.sandbox, account)];
      // A filter of 0 lets each rating through.
      const wanted = all.filter(({ rate }) => !filter || rate === filter);
      const { list, lastPage } = pageOf(wanted, call.fields.integer('page'), pageSize);
      // Only the reviews of the asked page are converted, while `count` below is the total after
      // filtering.
      const estimates = list.map((review) => asReview(call, review));
      return success({ estimates, maxPage: lastPage, count: wanted.length });
    },

    'GET /v2/mobile/profile/time-zone-list': () => success(timeZones),
    'GET /v2/mobile/profile/currency-list': (call) => success(fiatList(call)),
    'GET /v2/mobile/profile/language-list': (call) =>
      success(Object.keys(languages).map((code) => asLanguage(call, code))),

    'POST /v2/mobile/profile/change-profile': (call) => {
      const account = call.user();
      if (call.fields.integer('id') !== account.id)
        throw refusal(call.say('This is not your profile', 'Это не ваш профиль'));
      // A refused form throws here, before the name or the details change, so a profile is not
      // left half updated. The name is split off because it belongs to the account.
      const { name, ...details } = readDetails(call);
      account.name = name;
      Object.assign(detailsOf(account), details);
      return success();
    },
  },

  account: (account) => ({ profile: { name: account.name, ...detailsOf(account) } }),
} satisfies SandboxModule;
