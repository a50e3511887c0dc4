/*
 * Lets a tester make and change offers directly, without the checks on ownership, balance and
 * cool-down that authors' own requests meet. The acts that change an offer look it up by id and
 * write to the stored record itself, so later readers of the store see the change. Where fields
 * are written here, publishOffer follows the last write. A deal opened here still has to pass
 * obstacleTo, as in the market's endpoint.
 */
import { act, type SandboxModule } from '../../frame/module';
import { refusal } from '../../frame/replies';
import { seedAccounts } from '../../frame/seedAccounts';
import { requireTicker } from '../prices';
import { addCrowd, madeUpTerms, requireAmount, usualFigures } from './madeUpOffers';
import { addOffer, lifeSeconds, offerTypes, publishOffer, requireOffer, setLife, setStatus, statuses } from './record';
import { obstacleTo, takeOffer } from './takeOffer';

export const offerActs = {
  acts: {
    offer: act({
      about: 'Adds an offer: type 1 buys, 2 sells; an empty total makes it unlimited, an empty max sets no bound',
      example: { id: 900, email: 'clara@example.com', ...usualFigures, lifeSeconds },
      // The example also supplies what a caller leaves out: the tests name no id and find their
      // offer under 900. The life is taken out under another name because `lifeSeconds` is already
      // the imported default.
      run(sandbox, { id, email, lifeSeconds: life, ...figures }) {
        setLife(sandbox, addOffer(sandbox, sandbox.accounts.require(email), madeUpTerms(figures), id), life);
      },
    }),

    manyOffers: act({
      about: "Adds so many offers by the market's residents: type 1 buys, 2 sells",
      example: { currency: 'LTC', type: offerTypes.sale as number, count: 1000 },
      // An id is drawn for each offer as it is added, and the arrow keeps `sandbox` as the
      // receiver of the call.
      run: (sandbox, { currency, type, count }) =>
        addCrowd(sandbox, requireTicker(currency), type, count, () => sandbox.nextId()),
    }),

    offerPrice: act({
      about: "Changes an offer's price",
      example: { id: 2, price: '81.57' },
      // Both the offer and the price are checked before Object.assign runs, so a refused price
      // leaves the old one in place.
      run(sandbox, { id, price }) {
        publishOffer(sandbox, Object.assign(requireOffer(sandbox, id), { price: requireAmount(price) }));
      },
    }),

    offerTerms: act({
      about: "Changes an offer's currency, seconds to pay and rules",
      example: { id: 2, fiat: 'EUR', paymentSeconds: 60, rules: 'Add 20 % for the fees' },
      // The id is split off so that only the terms are copied. They bear the names and types of
      // the offer's own fields and need no parsing.
      run(sandbox, { id, ...terms }) {
        publishOffer(sandbox, Object.assign(requireOffer(sandbox, id), terms));
      },
    }),

    offerWays: act({
      about: 'Leaves an offer only these ways to pay, by their ids',
      example: { id: 2, paymentTypes: [21] },
      run(sandbox, { id, paymentTypes }) {
        const offer = requireOffer(sandbox, id);
        // This can only take ways away: an id that the offer does not have adds nothing.
        offer.ways = offer.ways.filter((way) => paymentTypes.includes(way.id));
        publishOffer(sandbox, offer);
      },
    }),

    offerLife: act({
      about: 'Leaves an offer so many seconds to live',
      example: { id: 1, seconds: 3570 },
      run(sandbox, { id, seconds }) {
        const offer = requireOffer(sandbox, id);
        setLife(sandbox, offer, seconds);
        publishOffer(sandbox, offer);
      },
    }),

    offerStatus: act({
      about: 'Cancels an offer (0), starts it (1), stops it (2) or lets a moderator stop it (21)',
      example: { id: 2, status: statuses.stopped as number },
      run: (sandbox, { id, status }) => setStatus(sandbox, requireOffer(sandbox, id), status),
    }),

    takeOffer: act({
      about: 'Lets a user open a deal on an offer, for a sum in its fiat currency',
      example: { id: 3, email: seedAccounts.boris.email, sum: '83' },
      run(sandbox, { id, email, sum }) {
        // Kept as a tuple so that the check and the deal get exactly the same offer, taker and
        // sum.
        const wish = [requireOffer(sandbox, id), sandbox.accounts.require(email), requireAmount(sum)] as const;
        const obstacle = obstacleTo(sandbox, ...wish);
        if (obstacle) throw refusal(obstacle[0]);
        takeOffer(sandbox, ...wish);
      },
    }),
  },
} satisfies SandboxModule;
