import { refusal } from './replies';
import { seedAccounts, type SeedAccount, type SeedName } from './seedAccounts';

/** What every module may need of a user. The rest is kept by the modules, with `accountState`. */
export type Account = {
  readonly id: number;
  readonly email: string;
  name: string;
  password: string;
  pin: string | undefined;
  language: string;
  isBanned: boolean;
  isTrader: boolean;
  /** Ids of the devices from which the PIN alone signs in. */
  readonly knownDevices: Set<string>;
};

export class Accounts {
  readonly all: Account[] = [];

  constructor() {
    for (const { userId, ...seed } of Object.values<SeedAccount>(seedAccounts)) this.add(seed, userId);
  }

  add(
    { email, name, password, pin }: { email: string; name: string; password: string; pin?: string },
    id = Math.max(...this.all.map((account) => account.id)) + 1,
  ): Account {
    const account: Account = {
      id,
      email: email.toLowerCase(),
      name,
      password,
      pin,
      language: 'en',
      isBanned: false,
      isTrader: false,
      knownDevices: new Set(),
    };
    this.all.push(account);
    return account;
  }

  byId(id: number | undefined): Account | undefined {
    return this.all.find((account) => account.id === id);
  }

  byEmail(email: string): Account | undefined {
    return this.all.find((account) => account.email === email.toLowerCase());
  }

  /** For the tester's requests, where an unknown e-mail is a mistake to be told of. */
  require(email: string): Account {
    const account = this.byEmail(email);
    if (!account) throw refusal(`There is no account "${email}"`);
    return account;
  }

  seeded(name: SeedName): Account {
    return this.require(seedAccounts[name].email);
  }
}
