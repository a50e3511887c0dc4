/*
 * Keeps, for each account, a list of club addresses and the one it is linked to. `valueOf` decides
 * which text identifies an entry, and the list, the link and the tester's view all go through it,
 * so they agree. `new-address-zor` adds an entry and `main-address` chooses one; adding does not
 * choose.
 */
import type { Account } from '../frame/accounts';
import { accountState, type SandboxModule } from '../frame/module';
import { refusal, success } from '../frame/replies';
import { isAddress, makeStructureAddress } from './wallet/addressForms';

// The sandbox knows no keys of outside wallets, so it takes any text of a signature's length as proof.
const shortestSignature = 16;

/**
 * Its field names go out unchanged, because the address list spreads an entry straight into the
 * answer.
 */
type Entry = {
  /**
   * Identifies the entry when `is_trusted` is set; otherwise `wallet_zor` does.
   */
  address: string;
  wallet_zor: string;
  is_trusted: boolean;
  is_on_kelm: boolean;
  bonus_level: number;
  /** Set for an address of an outside wallet. */
  kelm_prizm: number | null;
  referrals_amount?: number;
};

/**
 * `linked` holds a result of `valueOf`, not an index, so adding entries does not disturb the link.
 */
const clubOf = accountState(() => ({ entries: [] as Entry[], linked: '' }));

/**
 * For Anna's fifth seed this gives "trusted-101", for her other four the generated wallet address.
 */
const valueOf = (entry: Entry) => (entry.is_trusted ? entry.address : entry.wallet_zor);

/**
 * `more` is spread last, so whatever it names wins over the defaults.
 */
const entryFor = (wallet: string, more: Partial<Entry>): Entry => ({
  address: '',
  wallet_zor: wallet,
  is_trusted: false,
  is_on_kelm: true,
  bonus_level: 0,
  kelm_prizm: null,
  ...more,
});

/**
 * The text behind each address contains the account's id and the entry's position, so no two
 * entries are made from the same text.
 */
const seedEntries = (account: Account, seeds: Partial<Entry>[]) => {
  clubOf(account).entries = seeds.map((seed, index) =>
    entryFor(makeStructureAddress(`club ${account.id} ${index}`), seed),
  );
};

/** The link between an account and its owner's standing in the partner club, which knows people by a ZOR address. */
export const club = {
  seed({ accounts }) {
    const anna = accounts.seeded('anna');
    seedEntries(anna, [
      { bonus_level: 3, referrals_amount: 12 },
      { bonus_level: 9, referrals_amount: 1480, kelm_prizm: 1 },
      {},
      { is_on_kelm: false },
      { is_trusted: true, address: 'trusted-101' },
    ]);
    // Has to follow `seedEntries`, since it links Anna to the first of the entries made there.
    clubOf(anna).linked = clubOf(anna).entries.map(valueOf)[0] ?? '';
    seedEntries(accounts.seeded('boris'), [{ bonus_level: 1, referrals_amount: 2 }]);
  },

  endpoints: {
    'GET /v2/mobile/kelm/zor-address-list': ({ user }) => {
      const { entries, linked } = clubOf(user());
      return success(entries.map((entry) => ({ ...entry, selected: valueOf(entry) === linked })));
    },

    'POST /v2/mobile/kelm/main-address': ({ fields, user, say }) => {
      const own = clubOf(user());
      const address = fields.text('address');
      // Comes before the check of membership, so repeating the current choice gets this answer
      // with its own `data` marker, whatever the entry's state.
      if (address === own.linked)
        throw refusal(say('This choice is saved already', 'Этот выбор уже сохранён'), {
          data: 'ADDRESS_ALREADY_CURRENT',
        });
      // The address must belong to an entry with `is_on_kelm`, so Anna's fourth seed is refused
      // although it is in her list. An empty address skips this check.
      if (address && !own.entries.some((entry) => entry.is_on_kelm && valueOf(entry) === address))
        throw refusal(say('This address has no account in the club', 'У этого адреса нет аккаунта в клубе'));
      own.linked = address;
      return success();
    },

    'POST /v2/mobile/kelm/new-address-zor': ({ fields, user, say }) => {
      const { entries } = clubOf(user());
      const address = fields.text('address');
      if (!isAddress('ZOR', address))
        throw refusal({ address: [say('The address is not valid', 'Некорректный адрес')] });
      // Compares wallets rather than `valueOf`, so the wallet of a trusted entry counts as added
      // too.
      if (entries.some((entry) => entry.wallet_zor === address))
        throw refusal({ address: [say('This address has been added already', 'Этот адрес уже добавлен')] });
      // A phrase must be present, and a signature of 15 characters is refused while one of 16
      // passes.
      if (!fields.text('phrase') || fields.text('signature').length < shortestSignature)
        throw refusal(say('The signature is not valid', 'Подпись неверна'));
      // `entryFor` leaves `is_on_kelm` true, so the new address can be chosen through
      // `main-address` at once.
      entries.push(entryFor(address, { bonus_level: 1, kelm_prizm: 1 }));
      return success();
    },
  },

  account: (account) => ({ clubAddresses: clubOf(account).entries.map(valueOf), clubLink: clubOf(account).linked }),
} satisfies SandboxModule;
