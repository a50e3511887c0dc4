/*
 * Gives the main account its structure addresses and answers questions about them. The entries
 * live in the address book's per-account list, which the history seed and the address checks read
 * as well. Several addresses may belong to one structure, so the structures, their ids and their
 * sums are worked out from the entries at each request.
 */
import type { Account } from '../../frame/accounts';
import { Decimal } from '../../frame/decimal';
import type { SandboxModule } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import { findAddress, findStructureAddress, structureAddressesOf, wrongAddress } from './addressBook';
import { makeStructureAddress } from './addressForms';

/**
 * Two entries share a name on purpose of the sums: "Aurora" counts 2 addresses and adds up to
 * 1247.06789.
 */
const seeds = [
  { structureName: 'Aurora', balance: '12.5', percent_mounth: 6 },
  { structureName: 'Aurora', balance: '1234.56789', percent_mounth: 9 },
  { structureName: 'Meridian', balance: '0.75', percent_mounth: 0 },
];

/**
 * An id is the place of a name among the distinct names, in order of first appearance: Aurora is 1
 * and Meridian 2. Ids are not stored, so reordering the entries would change them.
 */
const structuresOf = (account: Account) =>
  [...new Set(structureAddressesOf(account).map((entry) => entry.structureName))].map((name, index) => ({
    id: index + 1,
    name,
  }));

/** The users' ZOR in the staking structures of the partner club. It is no part of their trade balances. */
export const structures = {
  seed({ accounts }) {
    // The index goes into the address seed because the names repeat and could not tell the entries
    // apart.
    const made = seeds.map((seed, index) => ({ ...seed, address: makeStructureAddress(`anna ${index}`) }));
    structureAddressesOf(accounts.seeded('anna')).push(...made);
  },

  endpoints: {
    'GET /v2/mobile/address/zor-structure': ({ user }) => success(structuresOf(user())),

    'GET /v2/mobile/address/structure-address-list': ({ user }) => success(structureAddressesOf(user())),

    'GET /v2/mobile/address/structure-address': ({ fields, user }) =>
      success(findAddress(user(), 'ZOR', fields.text('address')) ? structureAddressesOf(user()) : []),

    'GET /v2/mobile/address/structure-info': (call) => {
      const found = findStructureAddress(call.user(), call.fields.text('address'));
      if (!found) throw wrongAddress(call);
      return success({ address: found.address, name: found.structureName, isSegwit: false });
    },

    'GET /v2/mobile/address/structure-balance': ({ fields, user }) => {
      // An unknown id leaves the name undefined, which matches no entry and so ends in the refusal
      // below.
      const name = structuresOf(user()).find(({ id }) => id === fields.integer('structure'))?.name;
      const balances = structureAddressesOf(user())
        .filter((entry) => entry.structureName === name)
        .map((entry) => entry.balance);
      // Past this point `Decimal.sum` has at least one value to add.
      if (balances.length === 0) throw refusal('The structure is empty', { code: 404 });
      return success({ sum: Decimal.sum(...balances).toFixed(), count: balances.length });
    },
  },

  account: (account) => ({ structureAddresses: structureAddressesOf(account) }),
} satisfies SandboxModule;
