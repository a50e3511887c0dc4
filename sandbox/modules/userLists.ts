/*
 * Keeps two lists of other users for each account, favorites and blacklist, and serves them as
 * pages, as short lists and through a search over the accounts. Adding someone first takes them
 * out of both lists, which keeps the lists apart and free of duplicates. The lists hold account
 * objects, so names, ratings and presence are current at each read.
 */
import type { Account } from '../frame/accounts';
import type { Call } from '../frame/call';
import { accountState, type Endpoint, type SandboxModule } from '../frame/module';
import { pageOf, refusal, success } from '../frame/replies';
import { isOnline, operationsOf, ratingOf, residentsOf, standingOf } from './traders';

type ListName = 'favorites' | 'blacklist';

/** The last one added stands first. */
export const userListsOf = accountState((): Record<ListName, Account[]> => ({ favorites: [], blacklist: [] }));

/**
 * Cuts one page out of the accounts, while "count" tells the length of the whole list. Rating and
 * number of operations are left out for a user without deals.
 */
const page = ({ sandbox, fields }: Call, accounts: Account[]) => {
  // Eight to a page unless the request says otherwise; 0 or a negative number becomes 1.
  const { list } = pageOf(accounts, fields.integer('page'), Math.max(1, fields.integer('perpage') ?? 8));
  const users = list.map((account) => ({
    id: account.id,
    name: account.name,
    online: isOnline(sandbox, account),
    buySaleCountOrders: `${standingOf(account).bought}/${standingOf(account).sold}`,
    ...(operationsOf(account) > 0 && { rating: ratingOf(account), userCountOperations: operationsOf(account) }),
  }));
  return success({ users, count: accounts.length });
};

/**
 * Accounts are compared as objects, so the same user must be the same object everywhere.
 */
const requireOther = ({ sandbox, fields, user, say }: Call): Account => {
  const other = sandbox.accounts.byId(fields.integer('userId'));
  if (!other) throw refusal(say('The user was not found', 'Пользователь не найден'));
  if (other === user()) throw refusal(say('You cannot add yourself', 'Нельзя добавить самого себя'));
  return other;
};

const takeOut = (owner: Account, name: ListName, other: Account) => {
  const lists = userListsOf(owner);
  // Puts a new array in place of the old one, so an array fetched before this call is out of date.
  // This is why add reads the list again before it inserts.
  lists[name] = lists[name].filter((listed) => listed !== other);
};

const add =
  (name: ListName): Endpoint =>
  (call) => {
    // Comes before any change: a refused request leaves both lists as they were.
    const other = requireOther(call);
    // Taking the user out of the target list too means that adding someone twice moves them to the
    // front.
    takeOut(call.user(), 'favorites', other);
    takeOut(call.user(), 'blacklist', other);
    userListsOf(call.user())[name].unshift(other);
    return success();
  };

const remove =
  (name: ListName): Endpoint =>
  (call) => {
    // Removing a user who isn't listed succeeds and changes nothing.
    takeOut(call.user(), name, requireOther(call));
    return success();
  };

/** A user's featured users and blacklist. Nobody stands in both. */
export const userLists = {
  // Needs the residents in place, so the market's users must be seeded earlier.
  seed(sandbox) {
    const anna = sandbox.accounts.seeded('anna');
    const boris = sandbox.accounts.seeded('boris');
    const residents = residentsOf(sandbox);
    // Positions 2 to 11 and, below, 14 onwards don't overlap, so nobody is in both lists. With
    // boris there are 11 favorites, more than one page of eight.
    userListsOf(anna).favorites = [boris, ...residents.slice(2, 12)];
    userListsOf(anna).blacklist = residents.slice(14);
    userListsOf(boris).favorites = [anna];
  },

  endpoints: {
    'GET /v2/mobile/favorite/profile-list': (call) => page(call, userListsOf(call.user()).favorites),
    'GET /v2/mobile/blacklist/list': (call) => page(call, userListsOf(call.user()).blacklist),

    'GET /v2/mobile/favorite/list': ({ user }) =>
      success(userListsOf(user()).favorites.map(({ id, name }) => ({ favorite_user_id: id, name }))),
    'GET /v2/mobile/blacklist/additional-list': ({ user }) =>
      success(userListsOf(user()).blacklist.map(({ id, name }) => ({ blacklist_user_id: id, name }))),

    'GET /v2/mobile/favorite/search-user': (call) => {
      const { sandbox, fields, say } = call;
      const asker = call.user();
      const name = fields.text('username').trim().toLowerCase();
      const id = fields.text('userId').trim();
      // A blank ID passes and then doesn't narrow the search; up to nine digits are accepted.
      if (!/^\d{0,9}$/.test(id))
        throw refusal({ userId: [say('The ID must be a whole number', 'ID должен быть целым числом')] });
      // Name and ID must both fit: the name in any part, the ID as a whole.
      const isMeant = (account: Account) =>
        account !== asker && account.name.toLowerCase().includes(name) && (!id || account.id === Number(id));
      return page(call, sandbox.accounts.all.filter(isMeant));
    },

    'POST /v2/mobile/favorite/add': add('favorites'),
    'POST /v2/mobile/favorite/delete': remove('favorites'),
    'POST /v2/mobile/blacklist/add': add('blacklist'),
    'POST /v2/mobile/blacklist/delete': remove('blacklist'),
  },

  account: (account) => ({
    favorites: userListsOf(account).favorites.map(({ id }) => id),
    blacklist: userListsOf(account).blacklist.map(({ id }) => id),
  }),
} satisfies SandboxModule;
