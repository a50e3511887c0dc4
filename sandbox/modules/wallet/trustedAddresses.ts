/*
 * Keeps each account's trusted withdrawal addresses and tells the withdrawal whether one of them
 * needs no confirmation by e-mail. An account has a single list for all its coins, from which the
 * helpers pick the part for one coin. Changes follow a fixed order: find the entry or check the
 * limit, validate the form if there is one, redeem the code, and only then touch the list. A
 * refusal at any step therefore leaves the list as it was.
 */
import { redeemConfirmationCode } from '../../checks/secondFactor';
import type { Account } from '../../frame/accounts';
import type { Call } from '../../frame/call';
import { accountState, act, type SandboxModule } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import { seedAccounts } from '../../frame/seedAccounts';
import { requireCoin, tradeAddressOf } from './addressBook';
import { isAddress, isKeyOf, makeAddress, publicKeyOf } from './addressForms';

/**
 * Enforced when an address is added; an update replaces an entry and cannot make the list longer.
 */
const mostPerCoin = 50;
const longestName = 100;
const longestComment = 70;

type TrustedAddress = {
  id: number;
  currency: string;
  name: string;
  address: string;
  /**
   * Has to match the address for PZM only. For other coins the form's text is kept unchecked.
   */
  public_key: string;
  comment: string;
  is_secure: boolean;
};

const trustedOf = accountState((): TrustedAddress[] => []);

/**
 * The result is a new array of the same entry objects: changing an entry reaches the stored list,
 * but adding to or removing from this array does not.
 */
const inCoin = (account: Account, ticker: string) => trustedOf(account).filter(({ currency }) => currency === ticker);

/**
 * Ignores case, both when looking for duplicates and when deciding whether an address is secure.
 */
const withAddress = (account: Account, ticker: string, address: string) =>
  inCoin(account, ticker).find((entry) => entry.address.toLowerCase() === address.toLowerCase());

/** Whether a withdrawal to this address goes out without a confirmation by e-mail. */
export const isSecureAddress = (account: Account, ticker: string, address: string): boolean =>
  withAddress(account, ticker, address)?.is_secure ?? false;

/**
 * `more` is spread last and so wins over the defaults. Its address is also read first, so that a
 * PZM key is made for the address that the entry ends up with.
 */
const madeUp = (id: number, currency: string, name: string, more: Partial<TrustedAddress> = {}): TrustedAddress => {
  const address = more.address ?? makeAddress(currency, name);
  const public_key = currency === 'PZM' ? publicKeyOf(address) : '';
  return { id, currency, name, address, public_key, comment: '', is_secure: false, ...more };
};

/** The form's entry, or a refusal that names all its faults. `own` is the entry that it is to replace. */
const readEntry = (call: Call, currency: string, own?: TrustedAddress): Omit<TrustedAddress, 'id'> => {
  const { fields, say } = call;
  // Trimming comes before the checks, so a name of spaces alone counts as empty and the lengths
  // leave out surrounding blanks.
  const [name = '', address = '', public_key = '', comment = ''] = ['name', 'address', 'publicKey', 'comment'].map(
    (field) => fields.text(field).trim(),
  );
  const twin = withAddress(call.user(), currency, address);
  const errors: Record<string, string[]> = {};
  if (!name || name.length > longestName)
    errors.name = [say('A name has 1 to 100 characters', 'В названии от 1 до 100 символов')];
  if (!isAddress(currency, address)) errors.address = [say('The address is not valid', 'Некорректный адрес')];
  // Compares by identity: an update may keep its own address, but not take that of another entry
  // in the same coin. When adding, `own` is undefined and any twin is refused.
  if (twin && twin !== own)
    errors.address = [say('The address is in the list already', 'Этот адрес уже есть в списке')];
  if (currency === 'PZM' && !isKeyOf(address, public_key))
    errors.publicKey = [say('The key does not belong to the address', 'Ключ не соответствует адресу')];
  if (comment.length > longestComment) errors.comment = [say('The comment is too long', 'Слишком длинный комментарий')];
  // Thrown once at the end, so that the form can mark all the wrong fields together.
  if (Object.keys(errors).length > 0) throw refusal(errors);
  return { currency, name, address, public_key, comment, is_secure: fields.flag('isSecure') };
};

// Checked last, so that a mistake in another field does not use the code up.
const requireCode = (call: Call) => {
  if (!redeemConfirmationCode(call, call.user(), call.fields.text('emailCode')))
    throw refusal({ code: [call.say('The code is wrong or out of date', 'Код неверен или устарел')] });
};

const requireEntry = ({ fields, user, say }: Call): TrustedAddress => {
  // Searches all coins, since the request names the entry by id alone.
  const entry = trustedOf(user()).find(({ id }) => id === fields.integer('id'));
  if (!entry) throw refusal(say('There is no such address', 'Такого адреса нет'));
  return entry;
};

export const trustedAddresses = {
  seed({ accounts }) {
    trustedOf(accounts.seeded('anna')).push(
      madeUp(1, 'BTC', 'Cold wallet', { is_secure: true }),
      madeUp(2, 'BTC', 'Landlord', { comment: 'Rent' }),
      madeUp(3, 'USDT', 'Boris', { address: tradeAddressOf(accounts.seeded('boris'), 'USDT') }),
      madeUp(4, 'PZM', 'Family', { comment: 'With love', is_secure: true }),
      madeUp(5, 'ZOR', 'Club friend'),
    );
  },

  endpoints: {
    'GET /v2/mobile/allowedaddresses/list': (call) => {
      const addresses = inCoin(call.user(), requireCoin(call, 'ccy'));
      return success({ addresses, count: addresses.length });
    },

    'GET /v2/mobile/allowedaddresses/count': ({ sandbox, user }) => {
      // Also the coins without an address: the application makes its menu of them.
      const tickers = Object.keys(sandbox.ledger.balances(user()));
      // A coin in the balances without trusted addresses is listed with 0.
      return success(Object.fromEntries(tickers.map((ticker) => [ticker, inCoin(user(), ticker).length])));
    },

    'POST /v2/mobile/allowedaddresses/add': (call) => {
      const ticker = requireCoin(call, 'ccy');
      // With 49 entries one more is accepted, with 50 it is refused, before the form is read or a
      // code redeemed.
      if (inCoin(call.user(), ticker).length >= mostPerCoin)
        throw refusal(call.say('The list is full', 'Список заполнен'));
      const entry = readEntry(call, ticker);
      requireCode(call);
      trustedOf(call.user()).push({ id: call.sandbox.nextId(), ...entry });
      return success();
    },

    'POST /v2/mobile/allowedaddresses/update': (call) => {
      const own = requireEntry(call);
      // The coin is taken from the stored entry, so an update cannot move an address to another
      // coin.
      const entry = readEntry(call, own.currency, own);
      requireCode(call);
      // Changes the stored object in place. `entry` carries no id, so the id and the place in the
      // list remain.
      Object.assign(own, entry);
      return success();
    },

    'POST /v2/mobile/allowedaddresses/delete': (call) => {
      const entry = requireEntry(call);
      requireCode(call);
      const all = trustedOf(call.user());
      // `entry` came out of this same list, so `indexOf` finds it; a copy would give -1, and
      // `splice` would then remove the last entry instead.
      all.splice(all.indexOf(entry), 1);
      return success();
    },
  },

  acts: {
    trustedAddresses: act({
      about: "Fills an account's trusted addresses of a coin up to so many",
      example: { email: seedAccounts.anna.email, currency: 'BTC', count: mostPerCoin },
      run(sandbox, { email, currency, count }) {
        const account = sandbox.accounts.require(email);
        const ticker = currency.toUpperCase();
        // `count` is the total to reach, not the number to add: with 2 BTC entries and a count of
        // 50, numbers 3 to 50 are made. If there are enough already, nothing happens.
        for (let number = inCoin(account, ticker).length + 1; number <= count; number++)
          trustedOf(account).push(madeUp(sandbox.nextId(), ticker, `Recipient ${number}`));
      },
    }),
  },

  account: (account) => ({ trustedAddresses: trustedOf(account) }),
} satisfies SandboxModule;
