/*
 * Tests how a draft changes under sequences of events: typing, leaving a field, pauses, and lists
 * or rates that arrive late or out of order. Most tables give a name, the events and the part of
 * the draft that matters, and each case starts from a fresh draft. The groups differ in that
 * start: a new offer in dollars, one of ZIZ in roubles, an existing offer, or a template. The
 * expected figures fix the arithmetic to the last decimal, so a change in cutting or rounding
 * shows up here.
 */
import { PURCHASE_FORM, SALE_FORM } from '../../rules/offerSides';
import type { OfferTemplate } from '../../state/offerRecords';
import { type Draft, emptyDraft } from './draft';
import {
  after,
  bank,
  coursesArrived,
  debitCard,
  entered,
  fiatPicked,
  left,
  listsArrived,
  opened,
  ownOffer,
  typed,
} from './draft.fixture';
import type { DraftEvent } from './draftReducer';
import { draftOfOffer } from './fills';

/**
 * `expected` names only the fields of interest; `toMatchObject` lets the others be anything.
 */
type Case = [name: string, events: (DraftEvent | DraftEvent[])[], expected: Partial<Draft>];

/**
 * A pause rounds a field only if typed roubles are waiting in it. Several cases send one to prove
 * that nothing more happens.
 */
const paused = (field: 'countInCurrency' | 'dayLimit'): DraftEvent => ({ kind: 'typingPaused', field });
const available = (balance: string): DraftEvent => ({ kind: 'balanceTapped', balance });
const unlimited: DraftEvent = { kind: 'unlimitedToggled' };

// The floor of a deal is 0.1 × 80 = 8 at the start and moves with the rate until a least deal is
// typed.
describe('rate, amounts and limits of LTC at 80 USD, from 0.1 LTC', () => {
  // The worth keeps all its decimals while limits are cut to two: 0.12345678 × 81.57 is
  // 10.0703695446, which gives a greatest deal of 10.07. The floor, 8.157, becomes 8.15. The case
  // with 0.29 × 100 needs decimal arithmetic, as binary numbers would give slightly less than 29.
  // In "entering and leaving changes nothing", a recomputation on `left('count')` would put the
  // greatest deal back to 5 × 80 = 400.
  test.each<Case>([
    ['the least deal is in fiat', [], { course: '80', minLimit: '8', maxLimit: '' }],
    [
      'the worth and the greatest deal follow the coins',
      [typed('count', '1,5')],
      { count: '1.5', countInCurrency: '120', maxLimit: '120' },
    ],
    [
      'all follow the rate, exactly',
      [typed('count', '0.29'), typed('course', '100')],
      { countInCurrency: '29', maxLimit: '29', minLimit: '10' },
    ],
    [
      'limits hold two decimals',
      [typed('count', '0.12345678'), typed('course', '81.57')],
      { countInCurrency: '10.0703695446', maxLimit: '10.07', minLimit: '8.15' },
    ],
    [
      'leaving the rate cuts it',
      [typed('count', '2'), entered('course', '12.349')],
      { course: '12.34', countInCurrency: '24.68' },
    ],
    ['leaving an empty rate makes it 0', [entered('course', '')], { course: '0', minLimit: '' }],
    [
      'leaving the amount cuts it',
      [entered('count', '1.123456789')],
      { count: '1.12345678', countInCurrency: '89.8765424' },
    ],
    [
      'entering and leaving changes nothing',
      [entered('count', '5'), entered('maxLimit', '100'), left('count'), left('course')],
      { maxLimit: '100' },
    ],
    ['the least deal rises to its floor', [entered('minLimit', '7.99')], { minLimit: '8' }],
    ['an empty least deal takes the floor', [entered('minLimit', '')], { minLimit: '8' }],
    ['a least deal above the floor stays', [entered('minLimit', '015.50')], { minLimit: '15.5' }],
    [
      'limits stop at the worth',
      [typed('count', '2'), typed('maxLimit', '161'), typed('dayLimit', '161')],
      { maxLimit: '160', dayLimit: '160' },
    ],
    [
      'but not without a total',
      [typed('count', '2'), unlimited, typed('maxLimit', '161'), entered('dayLimit', '500.129')],
      { maxLimit: '161', dayLimit: '500.12' },
    ],
    [
      '"unlimited" empties the amounts for good',
      [typed('dayLimit', '5'), typed('count', '2'), unlimited, left('count')],
      { count: '', countInCurrency: '', dayLimit: '' },
    ],
    ['"Available" takes the balance, cut', [available('1.999999999')], { count: '1.99999999', maxLimit: '159.99' }],
  ])('%s', (_, events, expected) => {
    expect(after(opened(), ...events)).toMatchObject(expected);
  });

  // The first three texts are turned down by `readTypedAmount`, the limits by their mask of 14
  // whole digits and two decimals. SHIB takes no decimals at all.
  test.each([
    ['LTC', 'course', '.5'],
    ['LTC', 'count', '1e3'],
    ['LTC', 'dayLimit', '1,5,0'],
    ['LTC', 'minLimit', '1.234'],
    ['LTC', 'maxLimit', '123456789012345'],
    ['SHIB', 'count', '10.5'],
  ] as const)('%s: %s refuses "%s"', (coin, field, text) => {
    const draft = opened(coin);
    // `toBe` compares identity: a refused text returns the very same draft, so not even `typedIn`
    // is set.
    expect(after(draft, typed(field, text))).toBe(draft);
  });

  test('ZOR has four decimals in its rate, SHIB none in its amount', () => {
    expect(after(opened('ZOR'), entered('course', '0.123456')).course).toBe('0.1234');
    // "10." is accepted while typing, since only a digit after the point is refused, and loses its
    // point on leaving.
    expect(after(opened('SHIB'), entered('count', '10.')).count).toBe('10');
  });
});

// Here the roubles lead and the coins follow, the reverse of other pairs. Typed sums go down to
// whole hundreds, but only after a pause, on leaving or on sending, so that 1250 can be typed at
// all.
describe('ZIZ at 85 roubles', () => {
  // A balance of 25.55 is worth 2171.75, hence 2100 roubles and 2100 / 85 coins. The pause
  // afterwards must not take another hundred, because computed sums never wait for rounding. At a
  // rate of 0.7 the division of 700 yields slightly more than 1000 coins, so the balance caps it.
  // With another fiat the 2.3529… coins are cut to 2.35 and, at 2 dollars, are worth 4.7.
  test.each<Case>([
    [
      'typed roubles wait for a pause',
      [typed('countInCurrency', '1250')],
      { countInCurrency: '1250', maxLimit: '1250' },
    ],
    [
      'and are then rounded down',
      [typed('countInCurrency', '250'), paused('countInCurrency')],
      { countInCurrency: '200', maxLimit: '200', count: '2.3529411764705883' },
    ],
    ['50 becomes 0', [typed('countInCurrency', '50'), paused('countInCurrency')], { countInCurrency: '0', count: '0' }],
    [
      'sending rounds what waits',
      [entered('countInCurrency', '9050'), typed('dayLimit', '5050'), { kind: 'submitted' }],
      { countInCurrency: '9000', dayLimit: '5000' },
    ],
    [
      'the greatest deal that is typed next stays',
      [entered('countInCurrency', '1250'), typed('maxLimit', '500'), paused('countInCurrency')],
      { countInCurrency: '1200', maxLimit: '500' },
    ],
    [
      '"Available" loses no hundred',
      [available('25.55'), paused('countInCurrency')],
      { countInCurrency: '2100', count: '24.705882352941178' },
    ],
    [
      'a new rate keeps the roubles',
      [entered('countInCurrency', '700'), entered('course', '70'), paused('countInCurrency')],
      { countInCurrency: '700', count: '10' },
    ],
    [
      '"Available" never exceeds the balance',
      [entered('course', '0.7'), available('1000')],
      { countInCurrency: '700', count: '1000' },
    ],
    [
      'another fiat keeps the coins, cut',
      [entered('countInCurrency', '200'), fiatPicked('USD'), coursesArrived('ZIZ', 'USD', { p2pPriceMin: 2 })],
      { count: '2.35', countInCurrency: '4.7' },
    ],
  ])('%s', (_, events, expected) => {
    expect(after(opened('ZIZ', 'RUB', '85'), ...events)).toMatchObject(expected);
  });

  // The turnover is rounded as soon as roubles are picked, from 5050 to 5000. The coins must wait
  // for the rate: 101 × 80 = 8080 becomes 8000, which buys 100.
  test('amounts that were entered in another fiat become hundreds', () => {
    const inDollars = after(opened('ZIZ', 'USD', '100'), entered('count', '101'), entered('dayLimit', '5050'));
    const draft = after(inDollars, fiatPicked('RUB'), coursesArrived('ZIZ', 'RUB', { p2pPriceMin: 80 }));
    expect(draft).toMatchObject({ countInCurrency: '8000', count: '100', dayLimit: '5000' });
  });

  // 24.7 × 85 is 2099.5, yet the offer opens with 2100; 24 × 85 = 2040 stays as it is.
  test.each([
    ['24.7', '2100'],
    ['24', '2040'],
  ])('an offer of %s coins opens as %s roubles, with its own limits', (count, countInCurrency) => {
    const draft = draftOfOffer(SALE_FORM, { ...ownOffer, cryptoCurrency: 'ZIZ', currency: 'RUB', course: 85, count });
    // None of these events may round the figures that were loaded, since no roubles were typed.
    const atRest = after(draft, listsArrived('ZIZ'), paused('countInCurrency'), paused('dayLimit'), {
      kind: 'submitted',
    });
    expect(atRest).toMatchObject({ countInCurrency, maxLimit: '160', dayLimit: '500.5' });
  });
});

// The two rates differ so that a test shows which one was taken: a sale starts from the lowest
// price, a purchase from the highest.
describe('the market rate', () => {
  const market = { p2pPriceMin: '7000.129', p2pPriceMax: 6900 };

  // 7000.129 is cut to 7000.12 first, and the limits follow from that: 2 coins make 14000.24, and
  // 0.1 coins make 700.012, cut to 700.01. Answers carry their coin and fiat and count only while
  // both still match the draft. The first one proposes a rate unless one was typed meanwhile; a
  // later one is merely stored. "Clear data" keeps the rate of 90 on display, and with it a floor
  // of 9, until the next answer.
  test.each<Case>([
    [
      'another fiat has no rate until its own comes',
      [fiatPicked('RUB')],
      { course: '0', courses: undefined, count: '2', countInCurrency: '', minLimit: '' },
    ],
    [
      'then all follow it',
      [fiatPicked('RUB'), coursesArrived('LTC', 'RUB', market)],
      { course: '7000.12', maxLimit: '14000.24', minLimit: '700.01' },
    ],
    [
      'an answer for the former fiat is dropped',
      [fiatPicked('RUB'), coursesArrived('LTC', 'USD', market)],
      { course: '0', courses: undefined },
    ],
    [
      'and one for the former coin',
      [{ kind: 'coinPicked', coin: 'BTC' }, coursesArrived('LTC', 'USD', market), listsArrived('LTC')],
      { currency: 'USD', course: '0', count: '', minAmount: undefined },
    ],
    ['another coin keeps the fiat', [{ kind: 'coinPicked', coin: 'ZIZ' }, listsArrived('ZIZ')], { currency: 'USD' }],
    [
      'but not one in which it is not traded',
      [{ kind: 'coinPicked', coin: 'ZIZ' }, listsArrived('ZIZ', { fiats: ['RUB'] })],
      { currency: '' },
    ],
    [
      'a late one leaves a rate typed meanwhile',
      [fiatPicked('RUB'), typed('course', '71'), coursesArrived('LTC', 'RUB', market)],
      { course: '71', courses: market },
    ],
    [
      'and a typed least deal',
      [entered('minLimit', '900'), fiatPicked('RUB'), coursesArrived('LTC', 'RUB', market)],
      { minLimit: '900' },
    ],
    [
      'a later one changes no amounts, whoever has chosen the rate',
      [entered('maxLimit', '100'), coursesArrived('LTC', 'USD', market)],
      { course: '80', maxLimit: '100', courses: market },
    ],
    [
      'a market without offers proposes none',
      [fiatPicked('RUB'), coursesArrived('LTC', 'RUB', { p2pPriceMin: null })],
      { course: '0' },
    ],
    [
      '"Clear data" has it asked for again',
      [entered('course', '90'), { kind: 'cleared', fiat: 'USD' }],
      { course: '90', courses: undefined, isRateChosen: false, count: '', maxLimit: '', minLimit: '9' },
    ],
  ])('%s', (_, events, expected) => {
    // Each case has already entered 2 coins at 80 dollars.
    expect(after(opened(), entered('count', '2'), ...events)).toMatchObject(expected);
  });

  // When the rates come before the lists, the least amount is still unknown, so the floor of 690
  // can only be set once the lists arrive.
  test('a purchase starts from the highest offer to buy, whichever answer comes first', () => {
    const draft = after(
      emptyDraft(PURCHASE_FORM, 'LTC', 'RUB'),
      coursesArrived('LTC', 'RUB', market),
      listsArrived('LTC'),
    );
    expect(draft).toMatchObject({ course: '6900', minLimit: '690' });
  });
});

describe('a change', () => {
  // These are the figures of `ownOffer` after conversion: "10.009" is cut to 10 and "500.50" loses
  // its last zero. The worth is derived as 10 × 80.
  const own = { course: '80', count: '10', countInCurrency: '800', minLimit: '10', maxLimit: '160', dayLimit: '500.5' };
  const dollars = coursesArrived('LTC', 'USD', { p2pPriceMin: 82 });
  // The answer is needed as well as the new fiat, because picking a fiat sets the rate to 0.
  const inRoubles = [fiatPicked('RUB'), coursesArrived('LTC', 'RUB', { p2pPriceMin: 7000 })];

  // On return to its own fiat the offer regains the greatest deal of 160, not the computed 800.
  // That holds only while the amount is still the original one; with 3 coins the limit is computed
  // anew as 3 × 80 = 240.
  test.each<Case>([
    [
      'starts from the offer, whatever the market says',
      [dollars],
      { ...own, country: 'US', reactionTime: 30, dealTime: 1440, isHidden: true },
    ],
    [
      'keeps what was typed when the lists come again',
      [entered('course', '85'), { kind: 'countryPicked', country: 'PT' }, listsArrived('LTC'), dollars],
      { course: '85', country: 'PT' },
    ],
    ['follows the market in another fiat', [inRoubles], { course: '7000', maxLimit: '70000' }],
    ['gets its figures back with its own fiat', [inRoubles, fiatPicked('USD'), dollars], own],
    [
      'but keeps a new amount',
      [inRoubles, entered('count', '3'), fiatPicked('USD'), dollars],
      { course: '80', count: '3', maxLimit: '240' },
    ],
  ])('%s', (_, events, expected) => {
    expect(after(draftOfOffer(SALE_FORM, ownOffer), listsArrived('LTC'), ...events)).toMatchObject(expected);
  });

  // Two decimals are the rule for this pair, so 0.0524 ends as 0.05. The offer's own 0.0523 is
  // exempt, also when typed as 0.05230, since it is compared as a number. In another fiat the
  // exemption does not apply.
  test.each<Case>([
    ['untouched', [entered('count', '1000')], { course: '0.0523', countInCurrency: '52.3' }],
    ['typed again', [typed('course', '0.052'), entered('course', '0.05230')], { course: '0.0523' }],
    ['back from another fiat', [inRoubles, fiatPicked('USD'), dollars], { course: '0.0523' }],
    ['but not another', [entered('course', '0.0524')], { course: '0.05' }],
    ['nor the same in another fiat', [inRoubles, entered('course', '0.0523')], { course: '0.05' }],
  ])('an own rate keeps all its decimals: %s', (_, events, expected) => {
    const draft = draftOfOffer(SALE_FORM, { ...ownOffer, course: '0.0523', count: '5000' });
    expect(after(draft, listsArrived('LTC'), dollars, ...events, { kind: 'submitted' })).toMatchObject(expected);
  });

  // Switching to "unlimited" in the editor empties the turnover, but an offer loaded as unlimited
  // must keep its own.
  test('an unlimited offer keeps its daily turnover', () => {
    const draft = draftOfOffer(PURCHASE_FORM, { ...ownOffer, isUnlimited: true, count: '', maxLimit: null });
    expect(draft).toMatchObject({ isUnlimited: true, count: '', countInCurrency: '', maxLimit: '', dayLimit: '500.5' });
  });
});

describe('the template', () => {
  // Ids and times mix texts and numbers, as the conversion has to accept both. Times are in
  // seconds. A method is repeated and type 99 is in no list; neither may leave an extra entry.
  const template: OfferTemplate = {
    currency: 'USD',
    country: '5',
    payment_method: ['3', 2, 2],
    payment_type: [31, 99, '21'],
    payment_location: ['Portland', 'Chicago'],
    min_order_sum: '25.009',
    max_order_sum: 300,
    max_day_sum: '900.0',
    reaction_time: 3600,
    transaction_time: '7200',
    limit: true,
    is_hidden: true,
  };
  // The draft starts without a fiat, so the one in the template can be taken.
  const filled = (changes: OfferTemplate = {}, coin = 'LTC') =>
    after(emptyDraft(SALE_FORM, coin), listsArrived(coin, { template: { ...template, ...changes } }));

  // The least deal of 25 stays although the floor at a rate of 80 is only 8.
  test('fills the form once, and its limits outlast the market rate', () => {
    const draft = after(filled(), coursesArrived('LTC', 'USD', { p2pPriceMin: 80 }));
    expect(draft).toMatchObject({
      country: 'US',
      minLimit: '25',
      maxLimit: '300',
      dayLimit: '900',
      dealTime: 120,
      isHidden: true,
    });
    expect(draft.paymentMethods.map(({ name }) => name)).toEqual([
      'Northern Bank',
      'Debit card',
      'Portland',
      'Chicago',
    ]);
    // Lists that come again must not apply the template a second time over what was typed.
    expect(after(draft, typed('maxLimit', '50'), listsArrived('LTC', { template })).maxLimit).toBe('50');
  });

  // 86,400 seconds are 1440 minutes, which the picker does not offer, so the time stays unset; an
  // existing offer keeps such a value. A fiat or country outside the lists is not taken, and the
  // ways to pay go with the country. `limit: false` opens an unlimited offer, except for ZOR.
  test.each<[OfferTemplate, string, Partial<Draft>]>([
    [{ transaction_time: 86_400 }, 'LTC', { dealTime: '' }],
    [{ currency: 'EUR' }, 'LTC', { currency: 'RUB' }],
    [{ country: 7 }, 'LTC', { country: '', paymentMethods: [] }],
    [{ limit: false }, 'LTC', { isUnlimited: true, dayLimit: '' }],
    [{ limit: false }, 'ZOR', { isUnlimited: false, dayLimit: '900' }],
  ])('with %j for %s', (changes, coin, expected) => {
    expect(filled(changes, coin)).toMatchObject(expected);
  });

  // With no methods the types fall away and two cities remain. Positions count from 0, so 1
  // removes Chicago.
  test('its cities are removed one by one, though they have no ids', () => {
    const { paymentMethods } = after(filled({ payment_method: [] }), { kind: 'wayRemoved', position: 1 });
    expect(paymentMethods).toEqual([{ name: 'Portland' }]);
  });
});

// The city and the debit card share the id 21, so a way is recognised by method and type together.
// "PORTLAND" repeats the id of the first city and is not added again.
test('a way is taken once, a city whose id is that of a type too, and another country drops them all', () => {
  const city = (title: string): DraftEvent[] => [
    { kind: 'methodPicked', methodId: 1 },
    { kind: 'searchTyped', text: 'p' },
    { kind: 'cityPicked', city: { id: 21, title, region: 'Oregon' } },
  ];
  const types = [debitCard, bank, debitCard].map((type): DraftEvent => ({ kind: 'typePicked', type }));
  const draft = after(opened(), { kind: 'countryPicked', country: 'US' }, city('Portland'), types, city('PORTLAND'));

  expect(draft).toMatchObject({ paymentMethod: '', search: '' });
  expect(draft.paymentMethods.map(({ mathodId, typeId }) => `${mathodId}/${typeId}`)).toEqual(['1/21', '2/21', '3/31']);
  // Picking the same country again must not empty the list.
  expect(after(draft, { kind: 'countryPicked', country: 'US' }).paymentMethods).toHaveLength(3);
  expect(after(draft, { kind: 'countryPicked', country: 'PT' }).paymentMethods).toEqual([]);
});

// The blanks are kept in the draft although they do not count. The second text has 1001
// characters, is refused, and leaves the first in place.
test('the terms hold 1000 characters between their blanks', () => {
  const text = ` ${'a'.repeat(1000)} `;
  const draft = after(opened(), { kind: 'termsTyped', text }, { kind: 'termsTyped', text: 'a'.repeat(1001) });
  expect(draft.termsTransaction).toBe(text);
});
