// What the market knows of a user. Offers, deals, profiles and the lists of users all read it here.
import type { Account } from '../frame/accounts';
import { day, minute } from '../frame/clock';
import { coins, tickers } from '../frame/coins';
import { Decimal } from '../frame/decimal';
import { accountState, act, type SandboxModule, sandboxState } from '../frame/module';
import type { Sandbox } from '../frame/sandbox';
import { seedAccounts } from '../frame/seedAccounts';

/** 1 good, 2 normal, 3 bad. */
export type Rate = 1 | 2 | 3;

/**
 * Counts towards the rating of the account whose standing holds it; the author is the account
 * object itself, not a copy.
 */
export type Review = {
  id: number;
  author: Account;
  side: 'buyer' | 'seller';
  rate: Rate;
  text: string;
  at: number;
  coin: string;
  amount: string;
  dealSeconds: number;
};

/**
 * Position is rate minus 1, which ratingOf relies on when it adds the reviews.
 */
type Ratings = [good: number, normal: number, bad: number];

/**
 * An account that is not seeded starts with these values: no deals, no ratings, and away for five
 * minutes, so that it is online only while its application listens.
 */
export const standingOf = accountState(() => ({
  bought: 0,
  sold: 0,
  /** Deals that the user cancelled when it was time to pay. */
  cancelled: 0,
  /** From before the sandbox started. */
  pastRatings: [0, 0, 0] as Ratings,
  /** Those given since, newest first. */
  reviews: [] as Review[],
  joinedAt: Date.now(),
  /** How long ago the user was last seen; 0 counts as online without a connection. */
  awaySeconds: 5 * minute,
}));

export const operationsOf = (account: Account): number => standingOf(account).bought + standingOf(account).sold;

/**
 * Adds the reviews to the past ratings, rate by rate. Ratings of 22, 2 and 1 without reviews give
 * 22 of 25, or 88 percent.
 */
export const ratingOf = (account: Account) => {
  const { pastRatings, reviews } = standingOf(account);
  const [good = 0, normal = 0, bad = 0] = pastRatings.map(
    (past, index) => past + reviews.filter(({ rate }) => rate === index + 1).length,
  );
  // With no good ratings the percentage is 0 without a division, which would be 0 / 0 for a user
  // whom nobody has rated.
  return { percent: good && Math.round((100 * good) / (good + normal + bad)), good, normal, bad };
};

// A signed-in application listens to its balances for as long as it is connected.
export const isOnline = ({ feed }: Sandbox, account: Account): boolean =>
  standingOf(account).awaySeconds === 0 || feed.listeners(`changeUserBalance${account.id}`).length > 0;

/** The author of an offer, or a party to a deal. */
export const asTrader = (sandbox: Sandbox, account: Account) => ({
  name: account.name,
  online: isOnline(sandbox, account),
  amount_operations: operationsOf(account),
  rating: ratingOf(account),
  canceled_orders_count: standingOf(account).cancelled,
});

/** The users who people the market, and whose part the sandbox plays. */
export const residentsOf = sandboxState((): Account[] => []);

/** Goes round, so that every index names one. */
export const residentAt = (sandbox: Sandbox, index: number): Account => {
  // The resident without a name is left out. That leaves 23 of the 24 seeded, so index 23 names
  // Clara again. The residents must be seeded first: with an empty list there is nobody to return.
  const named = residentsOf(sandbox).filter(({ name }) => name);
  return named[index % named.length] as Account;
};

/**
 * The tail of a resident's row, and the arguments that seedStanding takes after the account.
 */
type Seed = [operations: number, ratings: Ratings, more?: { cancelled?: number; awaySeconds?: number }];

const firstResidentId = 201;
/**
 * The worth of each resident's balance in every single coin, not in all together.
 */
const residentDollars = 60_000;

/**
 * Order matters: a row's position gives the account its id, from 201 on, and both residentAt and
 * the seeded user lists pick residents by position. A row put in the middle shifts those after it.
 */
const residentSeeds: [mailbox: string, name: string, ...Seed][] = [
  ['clara', 'Clara', 15, [14, 0, 1]],
  ['dmitri', 'Dmitri', 12, [10, 1, 1], { cancelled: 3, awaySeconds: 2 * day + 5 * minute }],
  ['elena', 'Elena', 1284, [611, 9, 2]],
  ['farid', 'Farid', 342, [170, 4, 0]],
  ['maximiliana', 'Maximiliana Wolkenau', 87, [40, 6, 3]],
  ['hana', 'Hana', 0, [0, 0, 0]],
  ['igor', 'Игорь Константинович', 560, [251, 12, 7], { cancelled: 1 }],
  ['jun', 'Jun', 46, [31, 0, 0]],
  ['kofi', 'Kofi', 9, [3, 2, 4], { awaySeconds: 40 * minute }],
  ['lucia', 'Lucía', 203, [120, 3, 1]],
  ['mei', '美玲', 731, [402, 5, 5]],
  ['night', 'night_owl_exchange24', 12_045, [980, 31, 12]],
  ['olga', 'Olga', 64, [38, 1, 0]],
  ['putri', 'Putri', 158, [77, 2, 2]],
  ['quentin', 'Quentin', 3, [1, 0, 0], { awaySeconds: 95 * day }],
  ['rustam', 'Rustam', 419, [233, 8, 1]],
  ['sofia', 'Sofia', 28, [19, 1, 0]],
  ['timur', 'Timur', 96, [50, 5, 6], { cancelled: 7 }],
  ['uma', 'Uma', 51, [27, 0, 0]],
  ['viktor', 'Viktor', 275, [149, 2, 3], { awaySeconds: 200 * minute }],
  ['wanda', 'Wanda', 7, [6, 0, 0]],
  ['xavier', 'Xavier', 133, [70, 7, 0]],
  ['yara', 'Yara', 22, [12, 0, 1]],
  ['nameless', '', 1, [0, 0, 1], { awaySeconds: 12 * day }],
];

/**
 * Splits the operations so that 40 percent, rounded down, are sales: 48 become 19 sold and 29
 * bought. The fields in "more" are assigned last and so override the 0 seconds away. Reviews stay
 * as they are, and so does the cancelled count unless "more" has one.
 */
const seedStanding = ({ clock }: Sandbox, account: Account, ...[operations, pastRatings, more]: Seed) => {
  const sold = Math.floor(operations * 0.4);
  const joinedAt = clock.in(-(2 * 365 + 40) * day);
  Object.assign(standingOf(account), { bought: operations - sold, sold, pastRatings, joinedAt, awaySeconds: 0 }, more);
};

export const traders = {
  seed(sandbox) {
    const { accounts, ledger } = sandbox;
    const { password, pin } = seedAccounts.anna;
    seedStanding(sandbox, accounts.seeded('anna'), 48, [22, 2, 1], { awaySeconds: 5 * minute });
    seedStanding(sandbox, accounts.seeded('boris'), 17, [11, 1, 0]);

    // Worked out once, since each resident gets the same amounts. Three significant digits keep
    // them round: at a price of 7 dollars, 60,000 dollars become 8570 coins instead of 8571.43.
    const purse = tickers.map(
      (coin) => [coin, new Decimal(residentDollars).div(coins[coin].usd).precision(3)] as const,
    );
    residentSeeds.forEach(([mailbox, name, ...seed], index) => {
      // Residents share anna's password and PIN.
      const account = accounts.add({ email: `${mailbox}@example.com`, name, password, pin }, firstResidentId + index);
      residentsOf(sandbox).push(account);
      seedStanding(sandbox, account, ...seed);
      for (const [coin, amount] of purse) ledger.credit(account, coin, amount);
    });
  },

  acts: {
    standing: act({
      about: "Sets a user's deals, ratings (good, normal, bad) and absence; 0 seconds away is online",
      example: { email: seedAccounts.boris.email, operations: 12, ratings: [10, 1, 1], cancelled: 0, awaySeconds: 0 },
      // Missing ratings count as 0. Reviews given in the sandbox still add to the numbers set
      // here, and the joining date is set anew as well.
      run(sandbox, { email, operations, ratings: [good = 0, normal = 0, bad = 0], ...more }) {
        seedStanding(sandbox, sandbox.accounts.require(email), operations, [good, normal, bad], more);
      },
    }),
  },
} satisfies SandboxModule;
