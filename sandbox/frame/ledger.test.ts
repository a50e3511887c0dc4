/*
 * Checks the ledger's arithmetic, its refusals and the order of storing and publishing. Each test
 * builds its own sandbox without modules, so the one bitcoin credited to Anna is all the money
 * there is.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { Refusal } from './replies';
import { Sandbox } from './sandbox';

const withOneBitcoin = () => {
  const { accounts, feed, ledger } = new Sandbox([]);
  const [anna, boris] = [accounts.seeded('anna'), accounts.seeded('boris')];
  ledger.credit(anna, 'BTC', '1');
  return { feed, ledger, anna, boris };
};

test('coins move between the amounts exactly, and the total follows', () => {
  const { ledger, anna, boris } = withOneBitcoin();
  ledger.hold(anna, 'BTC', '0.3');
  ledger.release(anna, 'BTC', '0.1');
  ledger.pay(anna, boris, 'btc', '0.00000007', '0.00000002');
  ledger.startWithdrawal(anna, 'BTC', '0.5');
  ledger.finishWithdrawal(anna, 'BTC', '0.2');
  ledger.cancelWithdrawal(anna, 'BTC', '0.1');
  ledger.startDeposit(anna, 'BTC', '3');
  ledger.finishDeposit(anna, 'BTC', '1');

  // Available is 1 - 0.3 + 0.1 - 0.5 + 0.1 + 1 = 1.4, and deposited 0.3 - 0.1 - 0.00000007. The
  // pending 2 stay out of the total.
  const expected = { available: '1.4', deposited: '0.19999993', pending: '2', waiting: '0.2', total: '1.79999993' };
  assert.deepEqual(ledger.balance(anna, 'BTC'), expected);
  assert.equal(ledger.balance(boris, 'BTC').available, '0.00000005');
});

test('a move that can not be made changes nothing', () => {
  const { ledger, anna, boris } = withOneBitcoin();
  ledger.hold(anna, 'BTC', '0.4');
  const before = structuredClone([ledger.balances(anna), ledger.balances(boris)]);

  assert.throws(() => ledger.debit(anna, 'BTC', '0.60000001'), Refusal);
  assert.throws(() => ledger.debit(anna, 'BTC', '-1'), Refusal);
  assert.throws(() => ledger.pay(anna, boris, 'BTC', '0.5'), Refusal);
  // The fee exceeds the amount, so Boris would get -0.1; that refusal also discards Anna's entry,
  // drafted before it.
  assert.throws(() => ledger.pay(anna, boris, 'BTC', '0.1', '0.2'), Refusal);
  assert.deepEqual([ledger.balances(anna), ledger.balances(boris)], before);
});

test('both sides of a payment are stored before either is told', () => {
  const { feed, ledger, anna, boris } = withOneBitcoin();
  ledger.hold(anna, 'BTC', '1');
  const told: string[] = [];
  // Reads Boris's total during each message: the first, Anna's, must already find 1 there.
  feed.publish = (channel) => void told.push(`${channel} ${ledger.balance(boris, 'BTC').total}`);
  ledger.pay(anna, boris, 'BTC', '1');
  assert.deepEqual(told, ['changeUserBalance101 1', 'changeUserBalance102 1']);
});
