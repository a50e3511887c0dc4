import { OPENER_SELLS } from '../../rules/dealRoles';
import type { DealOrder, DealRecord, DealStatus } from '../../state/deals/dealRecords';
import { dealCountdown } from './dealCountdown';
import { dealPlan, type MoveTime } from './dealPlan';
import { dealView } from './dealView';
import { requisitesChoiceOf } from './drafts';

const BUYER = 1;
const SELLER = 2;
const trader = (name: string) => ({ name, online: true, amount_operations: 3, canceled_orders_count: 0 });

const recordWith = (order: Partial<DealOrder>, rest?: Partial<DealRecord>): DealRecord => ({
  order: { type: 1, user_id: BUYER, offer_user_id: SELLER, crypto_cur: 'BTC', ccy_sum: '0.25', ...order } as DealOrder,
  users: { [BUYER]: trader('Boris'), [SELLER]: trader('Anna') },
  history: [{ time: 1000, create_time: '' }],
  ...rest,
});

describe('what a status offers', () => {
  const planOf = (status: number, side: string, time?: MoveTime, can_execute = true) =>
    dealPlan({ status: status as DealStatus, can_execute }, side === 'buyer', time);

  test.each([
    // Status, side, hint, steps in time, steps once the time is up.
    [1, 'buyer', 'expectSellerAgreementDeal', '', 'cancel'],
    [1, 'seller', 'youWereOfferedDealBuyer', 'agree cancel', 'agree cancel'],
    [2, 'buyer', 'payForTransactionAndReport', 'reportPayment cancel', 'reportPayment cancel'],
    [2, 'seller', 'expectReceiptPayment', '', 'cancel'],
    [3, 'buyer', 'sellerConfirmsThatHeReceivedPayment', 'appeal', 'appeal'],
    [3, 'seller', 'checkReceiptPaymentForTransactionAndConfirmReceipt', 'release appeal', 'release appeal'],
    [7, 'buyer', 'expectArbitratorChatResponse', '', ''],
    [7, 'seller', 'expectArbitratorChatResponse', 'release', 'release'],
  ])('%i, to the %s', (status, side, hint, inTime, overdue) => {
    const before = planOf(status, side, 'running');
    expect(before).toMatchObject({ hint: `dealDetail.${hint}`, hasReviews: false, canChange: true });
    expect(before.steps.join(' ')).toBe(inTime);
    expect(!!before.beforeChat).toBe(status === 1);
    for (const time of ['over', undefined] as const) expect(planOf(status, side, time).steps.join(' ')).toBe(overdue);
  });

  test('a buyer who is late is warned, and no longer told to pay', () => {
    expect(planOf(2, 'buyer', 'over')).toMatchObject({ hint: undefined, warning: 'added.timeToPayIsOver' });
    for (const time of ['running', undefined] as const) expect(planOf(2, 'buyer', time).warning).toBeUndefined();
    expect(planOf(2, 'seller', 'over')).toMatchObject({
      hint: 'dealDetail.expectReceiptPayment',
      warning: undefined,
    });
  });

  test.each([
    [[711, 712, 721, 722], { hint: 'dealDetail.expectArbitratorChatResponse', hasReviews: false, canChange: true }],
    [[4, 8], { hint: undefined, hasReviews: true, canChange: false }],
    [[5, 6, 9], { hint: undefined, hasReviews: false, canChange: false }],
    [[10], { hint: undefined, hasReviews: false, canChange: true }],
  ])('%j: no step to either side', (statuses, plan) => {
    for (const status of statuses)
      for (const side of ['buyer', 'seller'])
        for (const time of ['running', 'over', undefined] as const)
          expect(planOf(status, side, time)).toEqual({ ...plan, steps: [] });
  });

  test("no release without the service's leave", () => {
    expect(planOf(3, 'seller', undefined, false)).toMatchObject({ steps: ['appeal'], warning: undefined });
    expect(planOf(7, 'seller', undefined, false).steps).toEqual([]);
  });
});

describe('the countdown', () => {
  const RECEIVED_AT = 5_000_000;

  test.each([
    ['to pay', { status: 2, time: 1010 }, 90_999],
    ['to agree starts a second lower', { status: 1, time: 1010 }, 49_999],
    ['to pay shows its last second', { status: 2, time: 1100 }, 999],
    ['to agree does not', { status: 1, time: 1060 }, -1],
    ['has run out', { status: 2, time: 1101 }, -1],
    ['has no period', { status: 1, time: 990, reaction_time: '0' }, undefined],
    ['belongs to no later status', { status: 3, time: 1010 }, undefined],
  ] as const)('%s', (_, order, left) => {
    const record = recordWith({ reaction_time: '60', transaction_time: 100, ...order });
    expect(dealCountdown(record, RECEIVED_AT)?.endsAt).toBe(left && RECEIVED_AT + left);
  });

  test('needs a history', () => {
    const record = recordWith({ status: 2, time: 10, transaction_time: 100 }, { history: [] });
    expect(dealCountdown(record, RECEIVED_AT)).toBeUndefined();
  });
});

describe('a deal as it is seen', () => {
  test('by a stranger is nothing', () => {
    expect(dealView(57, recordWith({}), 9)).toBeUndefined();
  });

  test("each side's review is its own, whoever opened the deal", () => {
    const reviewed = (order: Partial<DealOrder>) =>
      [BUYER, SELLER].map((viewer) => dealView(57, recordWith(order), viewer)?.hasReviewed);
    expect(reviewed({ buyer_review: 5, seller_review: [] })).toEqual([true, false]);
    expect(reviewed({ type: OPENER_SELLS, user_id: SELLER, offer_user_id: BUYER, seller_review: { id: 5 } })).toEqual([
      false,
      true,
    ]);
  });

  test.each([
    [BUYER, 2, '3', true],
    [BUYER, 2, 2, false],
    [BUYER, 3, 3, false],
    [SELLER, 2, 3, false],
  ] as const)('user %i in status %i with method %j is warned of the bank: %s', (viewer, status, payt_method, is) => {
    const payment_method = { type: { payt_id: 31, payt_type_name: 'Northern Bank', payt_method } };
    expect(dealView(57, recordWith({ status, payment_method }), viewer)?.mustPayByBank).toBe(is);
  });
});

test.each([
  ['the first at first', {}, [1, 2], { requisitesId: 1, isNotByHand: true }],
  ['the chosen one stays', { requisitesId: 2 }, [3, 1, 2], { requisitesId: 2 }],
  ['the first for one that is gone', { requisitesId: 2 }, [3, 1], { requisitesId: 3 }],
  ['none are saved', { number: '123' }, [], { requisitesId: null, isNotByHand: true }],
  ['what was typed stays when saved ones come', { number: '123', isNotByHand: false }, [1], { isNotByHand: false }],
  ['none before they have been read', {}, undefined, { requisitesId: null, isNotByHand: true }],
])('requisites: %s', (_, touched, ids, choice) => {
  const saved = ids?.map((id) => ({ id }));
  expect(requisitesChoiceOf(touched, saved)).toMatchObject(choice);
});
