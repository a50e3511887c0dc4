/*
 * Checks the two rules behind the burn reminders: dueReminder, which picks one coin or none, and
 * needsReminder, which judges a single address. Each case of the first table changes a few fields
 * of a base situation in which both coins lack an address and nothing stands in the way.
 */
import { type BurnCoin, dueReminder, needsReminder, type ReminderSituation } from './dueReminder';

const bothUnprotected: ReminderSituation = {
  isUnprotected: { ZIZ: true, ZOR: true },
  responses: {},
  isReducedMode: false,
  isNewsShown: false,
  screen: 'P2PHome',
};
const onlyZor = { ZIZ: false, ZOR: true };

// 'closed' and 'saved' differ: a closed ZIZ is passed over and ZOR is found, while a saved ZIZ
// that is still unprotected is found itself and then held back, so ZOR waits.
it.each<[string, Partial<ReminderSituation>, BurnCoin | undefined]>([
  ['ZIZ goes first', {}, 'ZIZ'],
  ['ZOR alone', { isUnprotected: onlyZor }, 'ZOR'],
  ['ZOR stays while it is open, though the ZIZ address has been read since', { last: 'ZOR' }, 'ZOR'],
  ['ZIZ follows a closed ZOR that came first', { last: 'ZOR', responses: { ZOR: 'closed' } }, 'ZIZ'],
  ['none when both are protected', { isUnprotected: { ZIZ: false, ZOR: false } }, undefined],
  ['ZOR follows a closed ZIZ', { responses: { ZIZ: 'closed' } }, 'ZOR'],
  ['ZOR waits while the ZIZ address is being confirmed', { responses: { ZIZ: 'saved' } }, undefined],
  ['ZOR follows a stored ZIZ address', { responses: { ZIZ: 'saved' }, isUnprotected: onlyZor }, 'ZOR'],
  ['none after both were closed', { responses: { ZIZ: 'closed', ZOR: 'closed' } }, undefined],
  [
    'a closed ZIZ stays closed when the ZOR address is stored',
    { responses: { ZIZ: 'closed', ZOR: 'saved' }, isUnprotected: { ZIZ: true, ZOR: false } },
    undefined,
  ],
  ['none for the reviewers of the stores', { isReducedMode: true }, undefined],
  ['none over the news', { isNewsShown: true }, undefined],
  ['none over the PIN screen', { screen: 'PinCode' }, undefined],
  ['none over the release of a deal', { screen: 'ConfirmDealGenerateCode' }, undefined],
  ['none over the screen of either address', { screen: 'ZorAddressBurning' }, undefined],
])('%s', (_, situation, coin) => {
  // The spread replaces whole fields, so a case must give isUnprotected or responses complete.
  expect(dueReminder({ ...bothUnprotected, ...situation })).toBe(coin);
});

// An empty text is a known lack of an address, undefined an unknown one.
it.each([
  ['no address', '', false, true],
  ['an address that could not be read', undefined, false, false],
  ['a stored address', '0x12', false, false],
  ['a declined reminder', '', true, false],
])('needsReminder with %s', (_, address, isDeclined, isNeeded) => {
  expect(needsReminder(address, isDeclined)).toBe(isNeeded);
});
