// The other side of a deal: played step by step at a tester's word, or by the sandbox itself.
import type { Account } from '../../frame/accounts';
import type { Words } from '../../frame/call';
import { act, type SandboxModule, sandboxState } from '../../frame/module';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { seedAccounts } from '../../frame/seedAccounts';
import { residentsOf } from '../traders';
import { postMessage, typed } from './chat';
import { addReview, appeal, arbitrate, moveDeal, reviewBy } from './course';
import { agree, madeUpTerms, openDealAt, usualFigures } from './madeUpDeals';
import { storeReceipt } from './pictures';
import {
  type Deal,
  dealEventsOf,
  isCancelled,
  isCompleted,
  isDisputed,
  isOver,
  type Message,
  partiesOf,
  requireDeal,
  statuses,
  statusNames,
} from './record';
import { isReleasable } from './replies';

type Scene = { sandbox: Sandbox; deal: Deal; actor: Account; text: Words; rate: number };
/**
 * The run functions of the deeds below do not ask isPossible themselves, so whoever runs a deed
 * must ask it first, with the deal as it is at that moment.
 */
type Deed = { isPossible: (deal: Deal, actor: Account) => boolean; run: (scene: Scene) => void };

/**
 * The keys are the names that the counterpart act accepts and lists in its description, so a deed
 * added here can be asked for at once.
 */
const deeds = {
  agree: {
    isPossible: ({ status }) => status === statuses.open,
    run: ({ sandbox, deal }) => agree(sandbox, deal),
  },
  pay: {
    isPossible: ({ status }) => status === statuses.awaitingPayment,
    run: ({ sandbox, deal }) => moveDeal(sandbox, deal, statuses.awaitingRelease),
  },
  release: {
    isPossible: isReleasable,
    run: ({ sandbox, deal }) => moveDeal(sandbox, deal, statuses.done),
  },
  cancel: {
    // Relies on the numbers growing along a deal's course: open (1) and awaiting payment (2) pass,
    // while a paid deal (3) no longer does.
    isPossible: ({ status }) => status <= statuses.awaitingPayment,
    run: ({ sandbox, deal, actor }) =>
      moveDeal(sandbox, deal, actor === deal.buyer ? statuses.cancelledByBuyer : statuses.cancelledBySeller),
  },
  appeal: {
    isPossible: ({ status }) => status === statuses.awaitingRelease,
    run: ({ sandbox, deal, actor, text }) => appeal(sandbox, deal, actor, text[0]),
  },
  message: {
    isPossible: (deal) => !isCancelled(deal),
    run: ({ sandbox, deal, actor, text }) => postMessage(sandbox, deal, { author: actor, type: 0, text }),
  },
  picture: {
    isPossible: (deal) => !isCancelled(deal),
    // A text that starts with "http" is put in front of what storeReceipt returns, to make a full
    // address; other text is dropped. The message itself carries an empty text.
    run({ sandbox, deal, actor, text: [text] }) {
      const files = [(text.startsWith('http') ? text : '') + storeReceipt(sandbox, deal, actor)];
      postMessage(sandbox, deal, { author: actor, type: 0, text: typed(''), files });
    },
  },
  review: {
    isPossible: (deal, actor) => isCompleted(deal) && !reviewBy(deal, actor),
    // Rates 2 and 3 are kept and anything else becomes 1, so a 5 is stored as 1.
    run: ({ sandbox, deal, actor, rate, text }) =>
      addReview(sandbox, deal, actor, rate === 2 || rate === 3 ? rate : 1, text[0]),
  },
} satisfies Record<string, Deed>;

const answers: Words[] = [
  ['Hello! I am here.', 'Здравствуйте! Я на связи.'],
  ['One moment, I am looking at my bank.', 'Минуту, смотрю в банке.'],
  ['Good, thank you.', 'Хорошо, спасибо.'],
];

/**
 * Later code changes this object in place, and waiting timers look at it again when they fire.
 * Replacing it would cut them off from the switch.
 */
const autoplayOf = sandboxState(() => ({ on: false, seconds: 5 }));

/** Lets a resident's move happen after so many of its pauses, if the sandbox plays them now and then still does. */
export const playLater = (sandbox: Sandbox, pauses: number, move: () => void): void => {
  const autoplay = autoplayOf(sandbox);
  // The switch is read twice, now and when the timer fires, but the pace only now: at 5 seconds a
  // pause, 2 pauses are 10 seconds even if the pace changes meanwhile.
  if (autoplay.on) sandbox.clock.after(pauses * autoplay.seconds, () => autoplay.on && move());
};

const isSignedIn = ({ sessions }: Sandbox, account: Account) => sessions.of(account).length > 0;

/** A resident, unless somebody has signed in to play that part. */
const playedParty = (sandbox: Sandbox, deal: Deal) =>
  partiesOf(deal).find((party) => residentsOf(sandbox).includes(party) && !isSignedIn(sandbox, party));

/**
 * Runs at each change of a deal and plans what the played party does in the new status. Its moves
 * change the deal again, which brings the next call, so a deal walks on by itself until nothing is
 * left to plan.
 */
const playNextStep = (sandbox: Sandbox, deal: Deal) => {
  const actor = playedParty(sandbox, deal);
  if (!actor) return;
  const { status } = deal;
  // Drops a planned move if the deal has left the status it was planned in. An appeal within the 4
  // pauses before a release thus stops that release.
  const later = (pauses: number, move: () => void) =>
    playLater(sandbox, pauses, () => deal.status === status && move());
  // Whether the deed is possible is asked when the timer fires, since the party may have done it
  // by other means in the meantime.
  const play = (pauses: number, { isPossible, run }: Deed) =>
    later(
      pauses,
      () => isPossible(deal, actor) && run({ sandbox, deal, actor, text: typed('All went well.'), rate: 1 }),
    );

  if (status === statuses.open && actor === deal.seller) play(1, deeds.agree);
  if (status === statuses.awaitingPayment && actor === deal.buyer) {
    // The picture has to come before the payment: paying changes the status, and a picture still
    // waiting would then be dropped.
    play(2, deeds.picture);
    play(3, deeds.pay);
  }
  // Slowly, which leaves time for an appeal.
  if (status === statuses.awaitingRelease && actor === deal.seller) play(4, deeds.release);
  // A review is announced without a "change" event, so it does not bring this function back to
  // plan another.
  if (isCompleted(deal)) play(1, deeds.review);
  if (status === statuses.atArbitration) {
    // The ruling favours whoever appealed: a seller gets the coins back, a buyer receives them. A
    // ruling given by hand during the 8 pauses changes the status and so replaces this one.
    const ruling = deal.appellant === deal.seller ? statuses.cancelledByArbitrator : statuses.doneByArbitrator;
    later(8, () => arbitrate(sandbox, deal, ruling));
  }
};

/**
 * Answers only a party who is signed in. The played party is not, so its own messages never set
 * off another answer, and neither do the arbitrator's.
 */
const answerInChat = (sandbox: Sandbox, deal: Deal, { author }: Message) => {
  const actor = playedParty(sandbox, deal);
  if (!actor || !partiesOf(deal).some((party) => party === author && isSignedIn(sandbox, party))) return;
  playLater(sandbox, 0.5, () => {
    // Goes round the answers by the number of messages the party has written so far, pictures
    // included: after 4 of them, 4 % 3 = 1 picks the second. Counting when the timer fires gives
    // two quick messages different answers.
    const text = answers[deal.messages.filter((message) => message.author === actor).length % answers.length];
    if (text && !isCancelled(deal)) postMessage(sandbox, deal, { author: actor, type: 0, text });
  });
};

/** The party who is not signed in; where that leaves a doubt, the one who is not Anna. */
const counterpartIn = (sandbox: Sandbox, { buyer, seller }: Deal): Account => {
  // Puts the likelier counterpart first: Anna's opposite if she takes part, otherwise the buyer.
  // The second is taken only if the first is signed in and the second is not.
  const [first, second] = buyer === sandbox.accounts.seeded('anna') ? [seller, buyer] : [buyer, seller];
  return isSignedIn(sandbox, first) && !isSignedIn(sandbox, second) ? second : first;
};

const { anna, boris } = seedAccounts;

export const counterparts = {
  seed(sandbox) {
    // The listeners are set whether or not autoplay is on; playLater decides that for each move.
    dealEventsOf(sandbox)
      .on('change', (deal) => playNextStep(sandbox, deal))
      .on('message', (deal, message) => answerInChat(sandbox, deal, message));
  },

  live(sandbox) {
    autoplayOf(sandbox).on = true;
  },

  acts: {
    deal: act({
      about: 'Opens a deal and takes it to a status; the opener is the "buyer" or the "seller"',
      example: { orderId: 60, seller: anna.email, buyer: boris.email, opener: 'buyer', status: 1, ...usualFigures },
      run(sandbox, { orderId, seller, buyer, opener, status, ...figures }) {
        // The act receives any text as the opener; past this check the type is narrowed to the two
        // sides that the terms allow.
        if (opener !== 'buyer' && opener !== 'seller') throw refusal('The opener is the "buyer" or the "seller"');
        const parties = { seller: sandbox.accounts.require(seller), buyer: sandbox.accounts.require(buyer) };
        openDealAt(sandbox, madeUpTerms({ ...parties, opener }, figures), status, orderId);
      },
    }),

    paidDeal: act({
      about: "Opens a deal that the buyer has paid: the seller's coins are held until they are released",
      example: { orderId: 57, seller: anna.email, buyer: boris.email, currency: 'BTC', amount: '0.25' },
      run(sandbox, { orderId, seller, buyer, ...figures }) {
        const parties = { seller: sandbox.accounts.require(seller), buyer: sandbox.accounts.require(buyer) };
        // The remaining terms come from the usual figures. With the example's amount the sum is
        // 0.25 × 64000 = 16000.
        const terms = madeUpTerms({ ...parties, opener: 'buyer' }, { ...figures, price: '64000' });
        openDealAt(sandbox, terms, statuses.awaitingRelease, orderId);
      },
    }),

    counterpart: act({
      about: `The other party, or the one whose e-mail is in "by", does one of: ${Object.keys(deeds).join(', ')}`,
      example: { orderId: 1, do: 'message', text: 'Hello from the other side', rate: 1, by: '' },
      run(sandbox, { orderId, do: name, text, rate, by }) {
        const deal = requireDeal(sandbox, orderId);
        // An empty "by" leaves the choice to counterpartIn, which returns one of the two parties;
        // a named account still has to pass the party check below.
        const actor = by ? sandbox.accounts.require(by) : counterpartIn(sandbox, deal);
        // A Map finds only the deeds' own names, while indexing the object would also find
        // inherited ones such as "toString".
        const deed = new Map<string, Deed>(Object.entries(deeds)).get(name);
        if (!partiesOf(deal).includes(actor)) throw refusal(`${by} is no party to deal ${orderId}`);
        if (!deed?.isPossible(deal, actor)) throw refusal(`"${name}" is not possible in status ${deal.status}`);
        deed.run({ sandbox, deal, actor, text: typed(text), rate });
      },
    }),

    arbitrate: act({
      about: 'Rules on an appealed deal: 8 pays the buyer, 9 the seller; 711, 712, 721 and 722 keep it disputed',
      example: { orderId: 4, status: 8 },
      run(sandbox, { orderId, status }) {
        const deal = requireDeal(sandbox, orderId);
        if (!isDisputed(deal)) throw refusal(`Deal ${orderId} is ${isOver(deal) ? 'over' : 'not appealed'}`);
        // Anything below 7 is refused, so an arbitrator cannot send a deal back to payment or
        // release, and so is a number without a name.
        if (status < statuses.atArbitration || !statusNames[status]) throw refusal(`${status} is no ruling`);
        arbitrate(sandbox, deal, status);
      },
    }),

    autoplay: act({
      about: "Lets the market's residents act by themselves in deals and chats, at a pace of so many seconds",
      example: { on: true, seconds: 5 },
      // Written into the shared object, so switching off also stops the moves already waiting.
      run: (sandbox, values) => void Object.assign(autoplayOf(sandbox), values),
    }),
  },
} satisfies SandboxModule;
