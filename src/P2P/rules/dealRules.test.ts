import { translate } from '@/core/localeService';

import { OPENER_BUYS, OPENER_SELLS, rolesInDeal, rolesInListItem } from './dealRoles';
import { dealStatusName, dealStatusText, isDealFinal } from './dealStatus';
import { dealStatusColor } from './dealStatusColor';

const [BLUE, ORANGE, GREEN, GREY, RED] = ['#2489E5', '#FF6B1C', '#47BC35', '#C3CDD9', '#E73B30'];

test.each([
  [1, 'Is open', BLUE, ORANGE, false],
  [2, 'Awaiting payment', ORANGE, BLUE, false],
  [3, 'Waiting for release', BLUE, ORANGE, false],
  [4, 'Completed', GREEN, GREEN, true],
  [5, 'Canceled by buyer', GREY, GREY, true],
  [6, 'Canceled by seller', GREY, GREY, true],
  [7, 'At Arbitration', RED, RED, false],
  [8, 'Executed by the arbitrator', GREEN, GREEN, true],
  [9, 'Canceled by the arbitrator', GREY, GREY, true],
  [712, 'At Arbitration', RED, RED, false],
  [99, '', GREY, GREY, false],
])('status %i reads "%s"', (status, text, forBuyer, forSeller, isFinal) => {
  expect(dealStatusText(translate, status)).toBe(text);
  expect([dealStatusColor(status, true), dealStatusColor(status, false)]).toEqual([forBuyer, forSeller]);
  expect(isDealFinal(status)).toBe(isFinal);
});

test.each([
  [7, 'Disputed', 'Disputed'],
  [721, 'Disputed', 'At Arbitration'],
  [2, null, 'Awaiting payment'],
])('the deal words status %i, named %s by the service, as "%s"', (status, name, shown) => {
  expect(dealStatusName(translate, status, name)).toBe(shown);
});

describe('roles', () => {
  const [OPENER, OWNER] = [57, 8];
  const users = { [OPENER]: { name: 'Opener', online: true }, [OWNER]: { name: 'Owner', online: false } };

  test.each([
    [OPENER_BUYS, OPENER, true, OWNER],
    [OPENER_BUYS, OWNER, false, OWNER],
    [OPENER_SELLS, OPENER, false, OPENER],
    [OPENER_SELLS, OWNER, true, OPENER],
  ] as const)('a deal of type %i seen by user %i', (type, viewer, iBuyer, sellerUserId) => {
    const deal = { type, user_id: OPENER, offer_user_id: OWNER, users };
    const bayerUserId = OPENER + OWNER - sellerUserId;
    expect(rolesInDeal(deal, viewer)).toEqual({ iBuyer, sellerUserId, bayerUserId });
    expect(rolesInListItem(deal, viewer)).toMatchObject({
      iBuyer,
      sellerUserId,
      counterpart: { name: viewer === OPENER ? 'Owner' : 'Opener' },
    });
  });

  test('a stranger has no role', () => {
    expect(rolesInDeal({ type: OPENER_SELLS, user_id: OPENER, offer_user_id: OWNER }, 9)).toBeUndefined();
  });

  test.each([
    ['the offer tells whose it is', OPENER, { iBuyer: true, counterpartId: OWNER, sellerUserId: OWNER }],
    ['nothing tells who opened the deal', OWNER, { iBuyer: false, counterpartId: undefined, sellerUserId: OWNER }],
  ])('an entry that lists only the viewer: %s', (_, viewer, roles) => {
    const entry = { type: OPENER_BUYS, offer_user_id: OWNER, users: { [viewer]: { name: 'Me', online: true } } };
    expect(rolesInListItem(entry, viewer)).toEqual({ ...roles, counterpart: undefined });
  });
});
