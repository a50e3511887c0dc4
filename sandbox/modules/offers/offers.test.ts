/*
 * Drives offers through the requests that a device makes, and checks limits, balances, filters,
 * ownership and lifetimes. Acts prepare the ground and move the clock, and device calls then do
 * what is being tested. Figures that a test does not name come from the usual ones: offer 900, a
 * sale of LTC at 80 dollars for sums from 10 to 400.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from '../../frame/seedAccounts';
import { Device, sandboxForTests } from '../../testing/device';

const sandbox = sandboxForTests();
const { anna, boris } = seedAccounts;

type Form = Record<string, string>;
type Offer = {
  id: number;
  status: number;
  /**
   * What one deal may reach now, not what the author typed: with one coin left at 80 it is 80,
   * though the author allowed 400.
   */
  max_order_sum_real: string;
  limit_data: { available: string; complete: string };
  payment_types: Record<string, { types: { payt_type_name: string }[] }>;
};

const signIn = (account: { email: string; password: string }) => new Device(sandbox).signIn(account);
/**
 * Asks from a new device without signing in, so the offer is read as a guest sees it.
 */
const offerOf = async (id: number) =>
  (await new Device(sandbox).get('offer/offer', { id: `${id}` })).params.offer as Offer;
const ltc = async (email: string) => (await sandbox.account(email)).balances.LTC;

/** Opens a deal on the sale offer 900, and gives its id unless it is refused. */
const take = async (device: Device, sum: string, more: Form = {}) => {
  // The extra fields come last, so a test can replace the offer, its type or the way to pay.
  const form = { offerId: '900', offerType: '2', paymentType: '21', sum, ...more };
  const { success, params } = await device.post('order/create', form);
  return success ? (params.order as { id: number }).id : undefined;
};

const saleForm = {
  type: '2',
  cryptoCurrency: 'LTC',
  currency: 'USD',
  country: '5',
  price: '80',
  limit: '1',
  maxLimitSum: '5',
  minOrderSum: '10',
  maxOrderSum: '400',
  maxDaySum: '',
  reactionTime: '1800',
  transactionTime: '3600',
  'paymentLocation[]': 'Chicago',
};

test("a deal takes the seller's coins and its share of the offer, and a cancelled one gives both back", async () => {
  await sandbox.act('offer', { email: anna.email, total: '6' });
  const buyer = await signIn(boris);
  // In order: status, coins left, coins taken, greatest sum now, and the coins that the seller has
  // in deals.
  const figures = async () => {
    const { status, limit_data: coins, max_order_sum_real: most } = await offerOf(900);
    return [status, coins.available, coins.complete, most, (await ltc(anna.email))?.deposited];
  };

  // The first two lie a cent outside the bounds of 10 and 400; the other two are a negative sum
  // and one with an exponent.
  for (const sum of ['9.99', '400.01', '-40', '4e1']) assert.equal(await take(buyer, sum), undefined, sum);
  // 41 is not among the offer's ways, 21 and 31. The line after it has the author try to take her
  // own offer.
  assert.equal(await take(buyer, '40', { paymentType: '41' }), undefined);
  assert.equal(await take(await signIn(anna), '40'), undefined);
  const orderId = await take(buyer, '400');
  // 400 / 80 takes 5 of the 6 coins. The one left is worth 80, which now bounds a deal in place of
  // 400.
  assert.deepEqual(await figures(), [1, '1', '5', '80', '5']);
  assert.equal(await take(buyer, '80.01'), undefined);
  await take(buyer, '80');
  assert.deepEqual(await figures(), [4, '0', '6', '0', '6']);
  await sandbox.act('counterpart', { orderId, do: 'cancel' });
  // Cancelling frees the 5 coins of the first deal, and 5 × 80 is 400 again. The status goes back
  // from 4 to 1 because it is worked out from what is left.
  assert.deepEqual(await figures(), [1, '5', '1', '400', '1']);
});

test('a deal is bounded by the balance of whoever sells, and by the turnover of a day', async () => {
  // Without a total or a greatest sum, only the day's turnover and the seller's balance can bound
  // a deal.
  await sandbox.act('offer', { id: 900, email: boris.email, total: '', max: '', dayLimit: '1000' });
  await sandbox.act('offer', { id: 901, type: 1, total: '', max: '' });
  const [buyer, seller] = [await signIn(anna), await signIn(boris)];

  assert.ok(await take(buyer, '800'));
  // 800 of the day's 1000 are used, so 201 is one dollar too many.
  assert.equal(await take(buyer, '201'), undefined);
  await sandbox.act('clock', { seconds: 25 * 3600 });
  // After 25 hours the first deal no longer counts towards the day, so 1000 would be open again.
  // The bound of 800 is the balance: 10 coins at 80.
  assert.equal((await offerOf(900)).max_order_sum_real, '800');

  const sell = (sum: string, more: Form) => take(seller, sum, { offerId: '901', offerType: '1', ...more });
  // Whoever sells to a purchase offer has to name a bank account to be paid on. The next try names
  // one but asks a cent more than the 10 coins are worth.
  assert.equal(await sell('800', {}), undefined);
  assert.equal(await sell('800.01', { bankAccountId: '4' }), undefined);
  assert.ok(await sell('800', { bankAccountId: '4' }));
  assert.equal((await ltc(boris.email))?.available, '0');
});

test('ZIZ in roubles is sold to the last hundred, though its coins have no end of decimals', async () => {
  const total = String(2100 / 85);
  await sandbox.act('offer', { currency: 'ZIZ', fiat: 'RUB', price: '85', total, min: '100', max: '2100' });
  const buyer = await signIn(anna);
  await take(buyer, '200');
  // If 200 roubles are booked as 2.35294118 coins, the rest comes to 1899.9999997. Rounded half up
  // that is 1900; rounded down it would be 1899.99, and the last deal would be refused.
  assert.equal((await offerOf(900)).max_order_sum_real, '1900');
  await take(buyer, '1900');
  // Two amounts rounded to 8 decimals can add up to a hair more than the total. leftOf cuts the
  // rest off at 0, so the offer still counts as executed.
  assert.equal((await offerOf(900)).status, 4);
});

test('the list honours each filter, and never shows what is hidden or stopped', async () => {
  const common = { currency: 'PZM', price: '0.002', total: '', max: '30' };
  await sandbox.act('offer', { ...common, id: 901, price: '0.0021', email: 'elena@example.com' });
  await sandbox.act('offer', { ...common, id: 902, fiat: 'EUR', country: 4, paymentTypes: [41], max: '90' });
  await sandbox.act('offer', { ...common, id: 903, paymentTypes: [22], cities: ['Kyiv'], email: 'kofi@example.com' });
  await sandbox.act('offer', { ...common, id: 904, price: '0.003', paymentTypes: [91] });
  await sandbox.act('offer', { ...common, id: 905, hidden: true });
  // With no seconds to live it has run out at once, so it must not be listed, just like the hidden
  // one above.
  await sandbox.act('offer', { ...common, id: 906, lifeSeconds: 0 });
  const device = await signIn(anna);
  // Each case is a filter and the ids expected, in order. Offers 905 and 906 appear in none. The
  // same number of euros is worth more than of dollars, so 902 ranks behind 901 despite its lower
  // figure. Methods and types widen each other: method 1 finds the cash offer 903, and type 41
  // finds 902.
  const cases: [Form, number[]][] = [
    [{}, [903, 901, 902, 904]],
    [{ sortType: '2' }, [901, 902, 904, 903]],
    [{ type: '1' }, []],
    [{ country: '4' }, [902]],
    [{ currency: 'USD', isSuspicious: '0' }, [903, 901]],
    [{ 'paymentMethod[]': '1', 'paymentType[]': '41' }, [903, 902]],
    [{ 'paymentType[]': '21' }, [901]],
    [{ username: 'ELE' }, [901]],
    [{ count: '30.5' }, [902]],
    [{ needOnlyOnline: '1', favorite: '1' }, [901]],
  ];
  for (const [filter, ids] of cases) {
    const { params } = await device.get('offer/offer-list', { cryptoCurrency: 'PZM', type: '2', ...filter });
    assert.deepEqual(
      (params.list as Offer[]).map(({ id }) => id),
      ids,
      JSON.stringify(filter),
    );
  }
});

test('an offer is checked, lives for three days, and obeys only its author', async () => {
  const [author, stranger] = [await signIn(anna), await signIn(boris)];
  // Each value is put alone into a form that is otherwise valid, and the refusal must name that
  // field and no other. The 9, for instance, lies under the least sum of 10.
  const wrongValues = { price: '0', maxLimitSum: '36.76', minOrderSum: '1', maxOrderSum: '9', reactionTime: '' };
  for (const [field, value] of Object.entries(wrongValues)) {
    const { params } = await author.post('offer/create', { ...saleForm, [field]: value });
    assert.deepEqual(Object.keys(params), [field]);
  }

  const id = (await author.post('offer/create', saleForm)).params.created_offer_id as number;
  assert.equal((await offerOf(id)).payment_types[1]?.types[0]?.payt_type_name, 'Chicago');
  await sandbox.act('clock', { seconds: 72 * 3600 });
  const form = { ...saleForm, offerId: String(id), status: '1' };
  // All four are tried on an offer that has just run out. It must still be stopped afterwards,
  // which shows that none of the refused calls renewed it.
  for (const path of ['change', 'changeStatus', 'changePrice', 'update-timer'])
    assert.equal((await stranger.post(`offer/${path}`, form)).success, false, path);
  assert.equal((await offerOf(id)).status, 3);
  await author.get('offer/all-start', { ccy: 'ltc' });
  // Status 1 needs time left as well as an active status, so starting must also have given the
  // offer a new life.
  assert.equal((await offerOf(id)).status, 1);
});

test('a cancelled ZOR offer bars a like one for an hour', async () => {
  const author = await signIn(anna);
  const form = { ...saleForm, cryptoCurrency: 'ZOR', price: '6400', maxLimitSum: '1' };
  await author.post('offer/changeStatus', { offerId: '15', status: '0' });
  await sandbox.act('clock', { seconds: 30 });

  const { params } = await author.get('offer/can-create', { currency: 'USD', type: '2' });
  // 30 seconds into the hour about 59:30 remain; the pattern leaves room for a few seconds of
  // running time. It also demands that no other digit stands in the reply.
  assert.match(JSON.stringify(params), /^\D+00:59:[0-3]\d\D+$/);
  assert.equal((await author.post('offer/create', form)).success, false);
  // The bar holds for one currency and type, so the same offer in euros passes at once.
  assert.equal((await author.post('offer/create', { ...form, currency: 'EUR' })).success, true);
  // Together with the 30 seconds above this makes 3600, the full hour.
  await sandbox.act('clock', { seconds: 3570 });
  assert.equal((await author.post('offer/create', form)).success, true);
});
