/*
 * Credits each seeded account with its starting coins, taken from its own purse in `purses` or
 * else from `ordinary`.
 */
import { coins, type Ticker, tickers } from '../frame/coins';
import type { SandboxModule } from '../frame/module';
import { seedAccounts, type SeedName } from '../frame/seedAccounts';

type Purse = Partial<Record<Ticker, string>>;

const rich: Purse = Object.fromEntries(tickers.map((ticker) => [ticker, coins[ticker].purse]));
const ordinary: Purse = { ZOR: '0.5', ZIZ: '20000', BTC: '0.5', USDT: '3000', ETH: '2', PZM: '1000' };
/**
 * A purse here replaces the ordinary one and is not merged with it: `poor` gets 0.00005 BTC and no
 * other coin.
 */
const purses: Partial<Record<SeedName, Purse>> = { anna: rich, poor: { BTC: '0.00005' } };

export const balances = {
  seed({ accounts, ledger }) {
    for (const name of Object.keys(seedAccounts) as SeedName[]) {
      const account = accounts.seeded(name);
      for (const [ticker, amount] of Object.entries(purses[name] ?? ordinary)) ledger.credit(account, ticker, amount);
    }
  },
} satisfies SandboxModule;
