/*
 * Carries out withdrawals from a trade balance or a structure address. `send` checks the funds,
 * records the transaction and sets the coins aside. Then it either finishes at once or mails a
 * link that holds for an hour. Following the link finishes the withdrawal, and running out of time
 * gives the coins back. The open links live in a map per sandbox, and an entry must leave it
 * together with its timer, so that a withdrawal ends in one way only.
 */
import { randomUUID } from 'node:crypto';

import type { Account } from '../../frame/accounts';
import type { Call } from '../../frame/call';
import { hour, minute } from '../../frame/clock';
import { Decimal } from '../../frame/decimal';
import { type SandboxModule, sandboxState } from '../../frame/module';
import { plainPage, refusal, success } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { findStructureAddress, ownerOf, type StructureAddress, tradeAddressOf } from './addressBook';
import { makeHash } from './addressForms';
import { refuseSameAddress } from './destinations';
import { record, totalOf, type Transaction } from './history';
import { isSecureAddress } from './trustedAddresses';
import { readWithdrawal } from './withdrawalChecks';

const confirmationPath = '/withdrawal/confirm';
const linkSeconds = hour;
const resendPauseSeconds = 10 * minute;
const reviewDelaySeconds = 10 * minute;

/** Where the coins come from. `take` sets them aside; then they either `leave` or go `back`. */
type Source = {
  address: string;
  isStructure: boolean;
  /**
   * The balance when the source was made, which `take` does not update. `send` therefore compares
   * against it before taking.
   */
  available: string;
  take(total: string): void;
  leave(total: string): void;
  back(total: string): void;
};

type Withdrawal = { account: Account; transaction: Transaction; source: Source };
/**
 * `nextMailAt` is the earliest time for another mail. `cancelExpiry` stops the timer that would
 * give the coins back.
 */
type Link = { withdrawal: Withdrawal; nextMailAt: number; cancelExpiry: () => void };

/** The links that still hold, by their keys. */
const linksOf = sandboxState(() => new Map<string, Link>());

const tradeBalance = ({ ledger }: Sandbox, account: Account, ticker: string): Source => ({
  address: tradeAddressOf(account, ticker),
  isStructure: false,
  available: ledger.balance(account, ticker).available,
  // The ledger keeps the coins as waiting from here until one of the two calls below settles them.
  take: (total) => ledger.startWithdrawal(account, ticker, total),
  leave: (total) => ledger.finishWithdrawal(account, ticker, total),
  back: (total) => ledger.cancelWithdrawal(account, ticker, total),
});

/**
 * Balances are decimal texts. `toFixed` writes the sum without an exponent, so it can be read and
 * added to again.
 */
const addTo = (entry: StructureAddress, amount: string) => {
  entry.balance = Decimal.sum(entry.balance, amount).toFixed();
};

const structureBalance = (entry: StructureAddress): Source => ({
  address: entry.address,
  isStructure: true,
  available: entry.balance,
  // The minus is put before the text, so the total must carry no sign itself: "2" becomes "-2",
  // and 12.5 turns into 10.5.
  take: (total) => addTo(entry, `-${total}`),
  // A structure address has no waiting part. `take` has already lowered the balance, so nothing is
  // left to do.
  leave: () => undefined,
  back: (total) => addTo(entry, total),
});

/** Credits the recipient, if the sandbox knows them. */
const deliver = (sandbox: Sandbox, { currency, amount, sender, recipient, hash, isOffChain, comment }: Transaction) => {
  // Names the fields one by one, so that the sender's status, fees and review time stay out of the
  // recipient's entry.
  const received = { kind: 'received', currency, amount, sender, recipient, hash, isOffChain, comment } as const;
  const owner = ownerOf(sandbox, currency, recipient);
  if (owner) {
    record(sandbox, owner, received);
    sandbox.ledger.credit(owner, currency, amount);
  }
  // Structure addresses are searched for ZOR alone. The loop goes on after a match, so every
  // account that lists the address gets its entry and the amount.
  for (const account of currency === 'ZOR' ? sandbox.accounts.all : []) {
    const entry = findStructureAddress(account, recipient);
    if (!entry) continue;
    record(sandbox, account, { ...received, structureAddress: entry.address });
    addTo(entry, amount);
  }
};

const finish = (sandbox: Sandbox, { transaction, source }: Withdrawal) => {
  transaction.status = 'done';
  // Must come before `deliver`, which copies the hash into the recipient's entry. A transfer
  // inside the service gets no hash here.
  if (!transaction.isOffChain) transaction.hash = makeHash(transaction.currency, `withdrawal ${transaction.id}`);
  transaction.reviewFrom = sandbox.clock.in(reviewDelaySeconds);
  // The sender pays the amount with its fees, while `deliver` credits the bare amount.
  source.leave(totalOf(transaction));
  deliver(sandbox, transaction);
};

const mailLink = ({ sandbox, origin }: Call, withdrawal: Withdrawal) => {
  const { account, transaction, source } = withdrawal;
  const key = randomUUID();
  // Runs if nobody follows the link in time. The total is worked out from the same transaction as
  // when the coins were taken, so the same sum goes back.
  const cancelExpiry = sandbox.clock.after(linkSeconds, () => {
    linksOf(sandbox).delete(key);
    transaction.status = 'cancelled';
    source.back(totalOf(transaction));
  });
  linksOf(sandbox).set(key, { withdrawal, cancelExpiry, nextMailAt: sandbox.clock.in(resendPauseSeconds) });
  sandbox.mailbox.send({
    to: account.email,
    subject: 'Confirm your withdrawal',
    text: `Follow the link within an hour to send ${transaction.amount} ${transaction.currency} to ${transaction.recipient}.`,
    link: `${origin}${confirmationPath}?token=${key}`,
  });
};

/**
 * Stops the timer as well as forgetting the key. With the timer left running, coins that were
 * already sent would be given back an hour later. An unknown key does nothing.
 */
const revoke = (sandbox: Sandbox, key: string) => {
  linksOf(sandbox).get(key)?.cancelExpiry();
  linksOf(sandbox).delete(key);
};

const send = (call: Call, asked: ReturnType<typeof readWithdrawal>, source: Source) => {
  const { sandbox, say } = call;
  const account = call.user();
  const total = totalOf(asked);
  // Compares the amount with its fees. A total equal to the available balance passes, so an
  // account can be emptied.
  if (new Decimal(total).gt(source.available))
    throw refusal({ amount: [say('Not enough funds', 'Недостаточно средств')] });

  const structureAddress = source.isStructure ? source.address : undefined;
  const transaction = record(sandbox, account, {
    ...asked,
    kind: 'sent',
    status: 'awaitsMail',
    sender: source.address,
    structureAddress,
  });
  // Has to precede both ways on, since `leave` and `back` settle coins that were set aside.
  source.take(total);

  const withdrawal = { account, transaction, source };
  // A mail is needed just for an on-chain transfer to an address that is not secure. The client
  // learns from the same flag whether to ask for the confirmation.
  const showModal = !asked.isOffChain && !isSecureAddress(account, asked.currency, asked.recipient);
  if (showModal) mailLink(call, withdrawal);
  else finish(sandbox, withdrawal);
  return success({ showModal });
};

export const withdrawals = {
  endpoints: {
    'POST /v2/mobile/transactions/send': (call) => {
      const asked = readWithdrawal(call);
      return send(call, asked, tradeBalance(call.sandbox, call.user(), asked.currency));
    },

    'POST /v2/mobile/transactions/send-kelm': (call) => {
      const asked = readWithdrawal(call);
      // Another coin gives false and an unknown address finds nothing, so the check below turns
      // down both.
      const entry = asked.currency === 'ZOR' && findStructureAddress(call.user(), call.fields.text('kelmAddress'));
      if (!entry)
        throw refusal({
          message: call.say('This is none of your structure addresses', 'Это не ваш адрес в структуре'),
        });
      refuseSameAddress(call, entry.address, asked.recipient);
      return send(call, asked, structureBalance(entry));
    },

    'POST /v2/mobile/transactions/resend-email': (call) => {
      const { sandbox, fields, say } = call;
      const account = call.user();
      // Searches the entries rather than the values because the key is needed for `revoke`.
      // Comparing the account keeps users from renewing the links of others.
      const found = [...linksOf(sandbox)].find(
        ([, { withdrawal }]) => withdrawal.account === account && withdrawal.transaction.id === fields.integer('id'),
      );
      if (!found) throw refusal(say('This withdrawal awaits no confirmation', 'Этот вывод не ждёт подтверждения'));
      const [key, { withdrawal, nextMailAt }] = found;
      if (sandbox.clock.now() < nextMailAt)
        throw refusal(say('10 minutes have not passed yet', 'Ещё не прошло 10 минут'));
      // Must come before the new mail. Otherwise the old link would still work, and two timers
      // could each give the coins back. The new link gets a full hour of its own.
      revoke(sandbox, key);
      mailLink(call, withdrawal);
      return success();
    },

    [`GET ${confirmationPath}`]: ({ sandbox, fields }: Call) => {
      const key = fields.text('token');
      const link = linksOf(sandbox).get(key);
      if (!link)
        return plainPage('The link is not valid', 'It has been used, replaced by a newer one, or has run out.');
      // The key goes before the coins do, so a second visit finds no link and cannot send again.
      revoke(sandbox, key);
      finish(sandbox, link.withdrawal);
      return plainPage('Withdrawal confirmed', 'The coins have been sent to the network.');
    },
  },
} satisfies SandboxModule;
