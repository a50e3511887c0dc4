import { randomUUID } from 'node:crypto';

import { sandboxState } from '../../frame/module';

/** The exchange's own accounts. Nobody signs in with them, and their ids lie below those of the users. */
export const houseOf = sandboxState(({ accounts }) => {
  const add = (id: number, name: string) =>
    accounts.add({ email: `${name.toLowerCase()}@exchange.example.com`, name, password: randomUUID() }, id);
  return {
    /** Collects the fees. */
    till: add(11, 'Till'),
    /** Owns the orders that the books start with. */
    maker: add(12, 'Marek'),
    /** Takes from the books when the markets move by themselves. */
    taker: add(13, 'Takeshi'),
    support: add(14, 'Support'),
  };
});
