/*
 * Lets a user list, create, name and sign with their deposit addresses. The address book holds the
 * entries and the address forms make the texts; here are the limits, the checks and the shape of
 * the replies. Requests about one address first resolve the coin and then look for the address
 * among the user's own.
 */
import type { Call } from '../../frame/call';
import { day, timeText } from '../../frame/clock';
import { coinOf, tickers } from '../../frame/coins';
import type { SandboxModule } from '../../frame/module';
import { pageOf, refusal, success, successData } from '../../frame/replies';
import { addAddress, addressesOf, findAddress, requireCoin } from './addressBook';
import { hasSegwit, makeSignature, publicKeyOf } from './addressForms';

const longestName = 30;

/**
 * The trade address counts too, so five means four further ones.
 */
const quotaOf = (ticker: string) => (coinOf(ticker)?.hasOneAddress ? 1 : 5);

/**
 * Returns the entry from the book, not a copy; add-name depends on this when it assigns the name.
 */
const requireOwnAddress = (call: Call) => {
  const own = findAddress(call.user(), requireCoin(call), call.fields.text('address'));
  if (!own) throw refusal(call.say('This is none of your addresses', 'Это не ваш адрес'));
  return own;
};

const furtherAddresses = [
  { ticker: 'BTC', name: 'Savings', isSegwit: false },
  { ticker: 'BTC', name: 'Shop', isSegwit: true },
  { ticker: 'BTC', name: '', isSegwit: false },
  { ticker: 'LTC', name: 'Mining', isSegwit: true },
  { ticker: 'ETH', name: 'Salary', isSegwit: false },
  { ticker: 'ZOR', name: 'Club', isSegwit: false },
];

export const addresses = {
  seed({ accounts, clock }) {
    // Creation times run from 120 days ago in steps of 17.3 days, the second being 102.7 days ago.
    // They rise with the index, which keeps each book oldest first.
    furtherAddresses.forEach(({ ticker, ...details }, index) =>
      addAddress(accounts.seeded('anna'), ticker, { ...details, createdAt: clock.in((index * 17.3 - 120) * day) }),
    );
  },

  endpoints: {
    'GET /v2/mobile/address/list': (call) => {
      const { fields } = call;
      const isFirst = ({ address }: { address: string }) => Number(address === fields.text('priorityAddress'));
      // Newest first, with the priority address moved to the top. toReversed makes a copy, so
      // sorting leaves the book's own order alone, and the stable sort keeps the rest newest
      // first.
      const all = addressesOf(call.user(), requireCoin(call))
        .toReversed()
        .sort((a, b) => isFirst(b) - isFirst(a));
      const { list } = pageOf(all, fields.integer('page'), fields.integer('limit') ?? 5);
      return success({
        address: list.map((own) => ({
          user_address: own.address,
          user_name: own.name,
          user_date: timeText(own.createdAt),
        })),
        count: all.length,
      });
    },

    'GET /v2/mobile/address/info': (call) => {
      // Also refuses an unknown coin, before the lines below use it.
      const { address, name, isSegwit } = requireOwnAddress(call);
      const publicKey = requireCoin(call) === 'PZM' ? publicKeyOf(address) : undefined;
      // So the service says that there is no name.
      return success({ address, name: name || 'null', isSegwit, publicKey });
    },

    'GET /public-exchange/coin-network': ({ fields }) =>
      successData({ network: coinOf(fields.text('ccy').toUpperCase())?.hasMemo ? 'TON' : null }),

    'POST /v2/mobile/address/new-address': (call) => {
      const account = call.user();
      const ticker = requireCoin(call);
      if (addressesOf(account, ticker).length >= quotaOf(ticker))
        throw refusal(call.say('You can have no more addresses', 'Достигнут лимит адресов'));
      // The wish for SegWit is ignored for a coin whose network has no such form.
      const isSegwit = hasSegwit(ticker) && call.fields.flag('segwit');
      addAddress(account, ticker, { name: '', isSegwit, createdAt: call.sandbox.clock.now() });
      return success();
    },

    'POST /v2/mobile/address/add-name': (call) => {
      // Trimmed before it is measured, so spaces around a name don't count towards the 30
      // characters. A blank name is accepted and clears the old one.
      const name = call.fields.text('name').trim();
      if (name.length > longestName) throw refusal({ name: [call.say('The name is too long', 'Слишком длинное имя')] });
      requireOwnAddress(call).name = name;
      return success();
    },

    'POST /v2/mobile/address/sign-address': (call) => {
      const { address, isSegwit } = requireOwnAddress(call);
      const message = call.fields.text('message');
      // Signing is limited to BTC and PZM, and a SegWit address is refused even for BTC. This
      // comes before the check for an empty message.
      if (isSegwit || !['BTC', 'PZM'].includes(requireCoin(call)))
        throw refusal(call.say('This address cannot sign', 'Этим адресом нельзя подписать'));
      if (!message) throw refusal({ message: [call.say('Enter a message', 'Введите сообщение')] });
      return success({ sing: makeSignature(address, message) });
    },
  },

  // Asking for each ticker also creates the books that don't exist yet, so every coin shows at
  // least its trade address.
  account: (account) => ({
    /** By ticker, the trade address first. */
    addresses: Object.fromEntries(
      tickers.map((ticker) => [ticker, addressesOf(account, ticker).map((own) => own.address)]),
    ),
  }),
} satisfies SandboxModule;
