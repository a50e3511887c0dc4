/*
 * Keeps one ZIZ and one ZOR address for each account and lets the user read and replace them. Both
 * coins share the same two handler factories, which differ only in the key they use in the
 * account's record.
 */
import { accountState, type Endpoint, type SandboxModule } from '../frame/module';
import { declined, refusal, successData } from '../frame/replies';

type Coin = 'ziz' | 'zor';

const addressForm = /^0x[0-9a-f]{40}$/i;

const addressesOf = accountState((): Record<Coin, string> => ({ ziz: '', zor: '' }));

const read =
  (coin: Coin): Endpoint =>
  ({ userOrGuest }) => {
    const account = userOrGuest();
    // A guest gets the declined reply here, while write asks for user() instead.
    return account ? successData({ address: addressesOf(account)[coin] }) : declined();
  };

const write =
  (coin: Coin): Endpoint =>
  ({ fields, user }) => {
    const addresses = addressesOf(user());
    const address = fields.text('address');
    if (!addressForm.test(address)) throw refusal({ address: ['An address is "0x" and 40 hexadecimal digits'] });
    addresses[coin] = address;
    return successData();
  };

/** Where the service sends a user's ZIZ and ZOR before they would burn. */
export const storageAddresses = {
  seed({ accounts }) {
    for (const account of accounts.all.filter((it) => it !== accounts.seeded('reminded'))) {
      // The fixed part has 37 digits after "0x", so a three-digit account id completes the 40 that
      // addressForm demands. An id of another length would seed an address that write itself
      // refuses.
      addressesOf(account).ziz = `0x5a1d3c7e90b24f68a1c5e7d9b3f20486ac1e5${account.id}`;
      addressesOf(account).zor = `0x9e4b72d0c6a8135fe2d4b6980a7c3e51fd28b${account.id}`;
    }
  },

  endpoints: {
    'GET /v1/web/ziz/address': read('ziz'),
    'GET /v1/web/zor/address': read('zor'),
    'POST /v1/web-public/ziz/set-address': write('ziz'),
    'POST /v1/web-public/zor/set-address': write('zor'),
  },

  account: (account) => ({ zizAddress: addressesOf(account).ziz, zorAddress: addressesOf(account).zor }),
} satisfies SandboxModule;
