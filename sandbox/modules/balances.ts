import type { Ticker } from '../frame/coins';
import type { SandboxModule } from '../frame/module';
import { seedAccounts, type SeedName } from '../frame/seedAccounts';

type Purse = Partial<Record<Ticker, string>>;

const rich: Required<Purse> = {
  ZOR: '2.5',
  ZAZ: '4200',
  ZIZ: '150000',
  BTC: '1.25',
  USDT: '12500.5',
  UGIN: '830',
  BNB: '14.2',
  ETH: '8.40512',
  LTC: '36.75',
  PZM: '52000.25',
  EVER: '9100',
  BIP: '240000',
  WBTC: '0.042',
  CAKE: '310.5',
  SUSHI: '275',
  SHIB: '48000000',
  BTT: '125000',
  BAT: '1900',
  USDTON: '640',
  IBT: '7300',
  TON: '420.69',
  NOT: '56000',
};
const ordinary: Purse = { ZOR: '0.5', ZIZ: '20000', BTC: '0.5', USDT: '3000', ETH: '2', PZM: '1000' };
const purses: Partial<Record<SeedName, Purse>> = { anna: rich, poor: { BTC: '0.00005' } };

export const balances = {
  seed({ accounts, ledger }) {
    for (const name of Object.keys(seedAccounts) as SeedName[]) {
      const account = accounts.seeded(name);
      for (const [ticker, amount] of Object.entries(purses[name] ?? ordinary)) ledger.credit(account, ticker, amount);
    }
  },
} satisfies SandboxModule;
