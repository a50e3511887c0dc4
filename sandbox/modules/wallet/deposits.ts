/*
 * Lets coins from outside reach an account, either at once or after a delay. Both acts go through
 * one shared step, which writes a received row into the account's history and hands back the row
 * with its account. The act then moves the ledger by that row's currency and amount. History and
 * ledger are separate records, so an act has to change both.
 */
import { isPlainDecimal } from '../../frame/decimal';
import { act, type SandboxModule } from '../../frame/module';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { seedAccounts } from '../../frame/seedAccounts';
import { tradeAddressOf } from './addressBook';
import { makeAddress, makeHash } from './addressForms';
import { record } from './history';

const example = { email: seedAccounts.anna.email, currency: 'BTC', amount: '0.5' };

const recordDeposit = (sandbox: Sandbox, { email, amount, ...values }: typeof example) => {
  // Tested before the row is written, so a refused amount leaves no trace in the history.
  if (!isPlainDecimal(amount)) throw refusal(`"${amount}" is no amount`);
  const account = sandbox.accounts.require(email);
  const currency = values.currency.toUpperCase();
  // One seed makes both the sender and the hash, and an id drawn for this deposit goes into it.
  const seed = `deposit ${sandbox.nextId()}`;
  const route = { sender: makeAddress(currency, seed), recipient: tradeAddressOf(account, currency) };
  const deposit = record(sandbox, account, {
    kind: 'received',
    currency,
    amount,
    ...route,
    hash: makeHash(currency, seed),
  });
  return { account, deposit };
};

export const deposits = {
  acts: {
    deposit: act({
      about: 'Coins arrive from outside',
      example,
      run(sandbox, values) {
        const { account, deposit } = recordDeposit(sandbox, values);
        sandbox.ledger.credit(account, deposit.currency, deposit.amount);
      },
    }),

    pendingDeposit: act({
      about: 'Coins are on their way in, and arrive after so many seconds',
      example: { ...example, seconds: 600 },
      run(sandbox, values) {
        const { account, deposit } = recordDeposit(sandbox, values);
        // `record` returns the very object that it put into the history, so this changes the
        // listed row, which starts out as 'done'.
        deposit.status = 'awaitsNetwork';
        sandbox.ledger.startDeposit(account, deposit.currency, deposit.amount);
        // The row and the ledger are settled in the same callback, so that neither shows the coins
        // as arrived before the other.
        sandbox.clock.after(values.seconds, () => {
          deposit.status = 'done';
          sandbox.ledger.finishDeposit(account, deposit.currency, deposit.amount);
        });
      },
    }),
  },
} satisfies SandboxModule;
