/**
 * Declares the accounts a sandbox begins with, together with the credentials used to sign in to
 * them. `seed` gives every entry the same password, PIN and code word; an entry that must lack one
 * spreads the result and overrides that field with undefined. `satisfies` checks the entries
 * against the type but keeps their literal keys, from which `SeedName` is derived.
 */
export type SeedAccount = {
  userId: number;
  email: string;
  name: string;
  password: string;
  pin: string | undefined;
  /**
   * When undefined, no envelope is sealed at seeding, so the account counts as having no code
   * word.
   */
  codeWord: string | undefined;
  about: string;
};

const seed = (userId: number, email: string, name: string, about: string) => ({
  userId,
  email,
  name,
  password: 'Aa1!aaaa',
  pin: '123456',
  codeWord: 'river',
  about,
});

/** The accounts that the sandbox starts with. What sets each apart is seeded by the module that it concerns. */
export const seedAccounts = {
  anna: seed(101, 'anna@example.com', 'Anna', 'The main account: a trader with every coin and unread notices'),
  boris: seed(102, 'boris@example.com', 'Boris', 'An ordinary user, no trader: the other side of transfers and deals'),
  reminded: seed(103, 'reminded@example.com', 'Remy', 'Has no ZIZ and ZOR storage addresses, and is reminded of it'),
  noPin: { ...seed(104, 'nopin@example.com', 'Nora', 'Has set no PIN yet'), pin: undefined },
  authenticator: seed(105, 'authenticator@example.com', 'Arthur', 'Has an authenticator and the login guard'),
  paper: seed(106, 'paper@example.com', 'Paula', 'Has a table of paper codes'),
  guarded: seed(107, 'guarded@example.com', 'Greta', 'The PIN on an unfamiliar device needs a mailed code'),
  banned: seed(108, 'banned@example.com', 'Bruno', 'Is banned, and learns it at the PIN'),
  poor: { ...seed(109, 'poor@example.com', 'Paul', 'Has under 0.0001 BTC and no code word'), codeWord: undefined },
  review: seed(110, 'review@example.com', 'Reviewer', 'For the review by the app stores: the reduced application'),
} satisfies Record<string, SeedAccount>;

/**
 * Tables keyed by this type stop compiling when an account is renamed or removed.
 */
export type SeedName = keyof typeof seedAccounts;
