/*
 * Shows what an account holds: all its balances with their total value, or one coin with its
 * limits and deposit address. Balances come from the ledger, limits from the transfer terms and
 * prices from the price module. The set of closed coins is shared state: an act here changes it,
 * and both the endpoint here and the withdrawal checks read it.
 */
import { tickers } from '../../frame/coins';
import { Decimal } from '../../frame/decimal';
import { act, type SandboxModule, sandboxState } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import { seedAccounts } from '../../frame/seedAccounts';
import { transferTerms } from '../fees';
import { pricesOf } from '../prices';
import { requireCoin, tradeAddressOf } from './addressBook';

/** The coins whose withdrawals are switched off. */
export const closedCoinsOf = sandboxState(() => new Set<string>());

/** "XAA", "XAB" and so on: the wallet's search takes no digits. */
const madeUpTicker = (index: number) => `X${String.fromCharCode(65 + Math.floor(index / 26), 65 + (index % 26))}`;

export const wallets = {
  endpoints: {
    'GET /v2/mobile/user/new-wallet': ({ sandbox, fields, user }) => {
      const list = sandbox.ledger.balances(user());
      // An empty field falls back to USD too, because of `||`.
      const fiat = fields.text('currency') || 'USD';
      // Goes through the known coins rather than the balances, so made-up coins add nothing to the
      // total. A missing balance or price counts as 0.
      const values = tickers.map((ticker) =>
        new Decimal(list[ticker]?.total ?? 0).times(pricesOf(sandbox, ticker)[fiat] ?? 0),
      );
      return success({ list, totalUSD: Decimal.sum(...values).toFixed(), user_head_currency: fiat });
    },

    'GET /v2/mobile/user/wallet-detail': (call) => {
      const account = call.user();
      const ticker = requireCoin(call, 'ccy');
      const balance = call.sandbox.ledger.balance(account, ticker);
      const { minconf, min_input, min_output } = transferTerms(ticker);
      // The fields named here come after the balance's own and win over them. `paramining` has a
      // value for PZM alone, rounded to 8 places: a total of 100 gives 0.123456.
      return success({
        ...balance,
        paramining: ticker === 'PZM' ? new Decimal(balance.total).times('0.00123456').dp(8).toFixed() : undefined,
        min_input,
        min_output,
        min_confirmation: minconf,
        currentWalletAdress: tradeAddressOf(account, ticker),
      });
    },

    'GET /v2/mobile/base/enable-output': (call) => {
      if (closedCoinsOf(call.sandbox).has(requireCoin(call, 'ccy'))) throw refusal('output_disabled');
      return success();
    },
  },

  acts: {
    withdrawalsOff: act({
      about: 'Switches the withdrawals of a coin off, or on again',
      example: { currency: 'BTC', off: true },
      run(sandbox, { currency, off }) {
        // Stored in upper case because the set is searched for the exact ticker. Closing a coin
        // twice or opening an open one changes nothing.
        if (off) closedCoinsOf(sandbox).add(currency.toUpperCase());
        else closedCoinsOf(sandbox).delete(currency.toUpperCase());
      },
    }),

    coins: act({
      about: 'Gives an account made-up coins without a price, "XAA" and on, until it has so many in all',
      example: { email: seedAccounts.anna.email, count: 60 },
      run({ accounts, ledger }, { email, count }) {
        const account = accounts.require(email);
        // The known coins count towards the total: if there were 20, a count of 60 would make 40
        // more. A count at or below their number makes none.
        const missing = count - tickers.length;
        // The last letter runs fastest: index 0 is "XAA", 25 is "XAZ" and 26 is "XBA".
        for (let index = 0; index < missing; index++) ledger.credit(account, madeUpTicker(index), '100');
      },
    }),
  },
} satisfies SandboxModule;
