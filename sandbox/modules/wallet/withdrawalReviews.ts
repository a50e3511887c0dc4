/*
 * Lets a user see which finished withdrawals may be reviewed and hand in a review for one. Both
 * endpoints work on the history entries of the signed-in account, where `reviewFrom` is the time
 * from which feedback is asked. An accepted review clears that time, which takes the entry off the
 * list. The act writes such entries straight into the history, so that a tester need not go
 * through real withdrawals.
 */
import { Decimal } from '../../frame/decimal';
import { act, type SandboxModule } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import { seedAccounts } from '../../frame/seedAccounts';
import { transferTerms } from '../fees';
import { requireCoin, tradeAddressOf } from './addressBook';
import { makeAddress, makeHash } from './addressForms';
import { historyOf, record } from './history';

const shortestReview = 5;
const longestReview = 5000;

export const withdrawalReviews = {
  endpoints: {
    'GET /v2/mobile/transactions/without-review': (call) => {
      const ticker = requireCoin(call);
      const now = call.sandbox.clock.now();
      // An entry without `reviewFrom` counts as due at Infinity, so it stays out of the list.
      const due = historyOf(call.user()).filter(
        ({ currency, reviewFrom = Infinity }) => currency === ticker && reviewFrom <= now,
      );
      return success(due.toReversed().map(({ id, amount }) => ({ id, amount })));
    },

    'POST /v2/mobile/review/send': ({ fields, user, say }) => {
      const { length } = fields.text('text');
      const withdrawal = historyOf(user()).find(({ id }) => id === fields.integer('transactionId'));
      // One check covers both an unknown id and an entry whose review is already in.
      if (!withdrawal?.reviewFrom) throw refusal(say('This withdrawal awaits no review', 'Этот вывод не ждёт отзыва'));
      if (length < shortestReview || length > longestReview)
        throw refusal({ text: [say('A review has 5 to 5,000 characters', 'В отзыве от 5 до 5000 символов')] });
      withdrawal.reviewFrom = undefined;
      return success();
    },
  },

  acts: {
    withdrawalsAwaitingFeedback: act({
      about: 'Adds finished withdrawals to the history, on which the withdrawal form will ask for feedback',
      example: { email: seedAccounts.anna.email, currency: 'BTC', count: 3 },
      run(sandbox, { email, count, ...values }) {
        const account = sandbox.accounts.require(email);
        const currency = values.currency.toUpperCase();
        for (let number = 1; number <= count; number++) {
          // A fresh id in the seed gives each entry its own address and hash, also when the act
          // runs again.
          const seed = `feedback ${sandbox.nextId()}`;
          // The amounts are 100, 200, 300 and so on times the coin's minimum, which keeps the
          // entries apart by amount.
          record(sandbox, account, {
            kind: 'sent',
            currency,
            amount: new Decimal(transferTerms(currency).min_output).times(number * 100).toFixed(),
            sender: tradeAddressOf(account, currency),
            recipient: makeAddress(currency, seed),
            hash: makeHash(currency, seed),
            reviewFrom: sandbox.clock.now(),
          });
        }
      },
    }),
  },
} satisfies SandboxModule;
