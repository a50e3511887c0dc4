/*
 * Replays sequences of user actions and service answers and checks the draft they leave. Most
 * cases are about order: what a new address does to the key and comment that came with the old
 * one, and what a late answer may still change. The rest cover limits on texts, resets, focus and
 * the waiting press.
 */
import { type DraftEvent, zorSources } from './draft';
import { addresses, amount, draftAfter, entered, scanned } from './draft.fixture';

const { PZM } = addresses;
const OTHER_PZM = 'PRIZM-1111-2222-3333-44444';
const comment = (text: string): DraftEvent => ({ type: 'commentTyped', text });
const keyTyped: DraftEvent = { type: 'keyTyped', text: 'typed' };
const found: DraftEvent = { type: 'keyLookedUp', address: PZM, publicKey: 'found' };
/**
 * An answer for the address that names no key, as opposed to no answer yet.
 */
const notFound: DraftEvent = { type: 'keyLookedUp', address: PZM };
/**
 * `more` is spread last, so a row can replace the address or add a key or comment.
 */
const trusted = (more?: object): DraftEvent => ({
  type: 'trustedChosen',
  trusted: { id: 1, name: 'Family', address: PZM, is_secure: false, ...more },
});
const refilled = (walletName: string, publicMessage = ''): DraftEvent => ({
  type: 'refilled',
  refill: { walletName, address: PZM, sum: '5', publicMessage, publicKey: 'saved' },
});

// Each row ends with the expected key and whether a lookup is still due. In the late-key row the
// answer names PZM while the draft holds OTHER_PZM, so it is dropped and the lookup stays due. The
// blank after a refilled address normalizes to the same destination, so only the text changes and
// the key is kept.
test.each<[string, DraftEvent[], string, boolean]>([
  ['a whole address is looked up', [entered(PZM.toLowerCase())], '', true],
  ['half an address is not', [entered('PRIZM-AAAA')], '', false],
  ['the key that is found replaces a scanned one', [scanned(PZM, { publicKey: 'scanned' }), found], 'found', false],
  ['without one a scanned key stays', [scanned(PZM, { publicKey: 'scanned' }), notFound], 'scanned', false],
  ['without one an older key goes', [keyTyped, entered(PZM), notFound], '', false],
  ['an older key goes with a scan that has none', [keyTyped, scanned(PZM), notFound], '', false],
  ['a late key does not land beside a newer address', [entered(PZM), entered(OTHER_PZM), found], '', true],
  ['a late answer leaves a key typed meanwhile', [entered(PZM), keyTyped, notFound], 'typed', false],
  ['a trusted address brings its key', [trusted({ public_key: 'saved' })], 'saved', false],
  ['a trusted address without one keeps the typed key', [keyTyped, trusted()], 'typed', false],
  ['a refill brings its key', [refilled('PZM')], 'saved', false],
  ['a blank after a refilled address changes nothing', [refilled('PZM'), entered(`${PZM} `)], 'saved', false],
  ['another address after a refill is looked up', [refilled('PZM'), entered(OTHER_PZM)], 'saved', true],
])('public key: %s', (_name, events, publicKey, needsKeyLookup) => {
  expect(draftAfter('PZM', ...events)).toMatchObject({ publicKey, needsKeyLookup });
});

const withMemo = trusted({ comment: 'memo' });

// A brought comment is remembered with its destination. The slip to `${PZM}X` empties the visible
// comment but not that record, so returning to PZM restores 'memo'. Typing removes the record,
// which is why 'Rent' survives every later address. A refill with the same text keeps it, so the
// memo still counts as brought.
test.each<[string, DraftEvent[], string]>([
  ['of a trusted address goes with the next', [withMemo, trusted({ address: OTHER_PZM })], ''],
  ['goes also with another entry of that address', [withMemo, trusted({ comment: null })], ''],
  ['of a scan goes with a trusted address', [scanned(OTHER_PZM, { comment: 'memo' }), trusted()], ''],
  ['goes with a scan that names none', [withMemo, scanned(OTHER_PZM)], ''],
  ['goes with a scan of the same address too', [withMemo, scanned(PZM)], ''],
  ['goes with a pasted address', [withMemo, entered(OTHER_PZM)], ''],
  ['is back once a slip in its address is undone', [withMemo, entered(`${PZM}X`), entered(PZM)], 'memo'],
  ['still goes after a refill', [withMemo, refilled('PZM', 'memo'), trusted({ address: OTHER_PZM })], ''],
  ['stays when typed', [comment('Rent'), trusted(), entered(OTHER_PZM)], 'Rent'],
  ['stays when typed over', [withMemo, comment('Rent'), trusted({ address: OTHER_PZM })], 'Rent'],
])('the comment %s', (_name, events, publicMessage) => {
  expect(draftAfter('PZM', ...events).publicMessage).toBe(publicMessage);
});

// `toEqual` overlooks the undefined `waitingPress` that the reducer adds on this event; a strict
// comparison would fail.
test('a refill for another coin is ignored', () => {
  expect(draftAfter('BTC', refilled('PZM'))).toEqual(draftAfter('BTC'));
});

// The text stays as typed until the field is left. Then 13 digits before the point are cut to the
// first 12 and 9 after it to 8. An empty amount skips `settleAmount`.
test.each([
  ['1234567890123.123456789', '123456789012.12345678'],
  ['', ''],
])('the amount %j becomes %j when its field is left', (typed, settled) => {
  expect(draftAfter('BTC', amount(typed)).sum).toBe(typed);
  expect(draftAfter('BTC', amount(typed), { type: 'left', field: 'sum' }).sum).toBe(settled);
});

// The emoji takes two code units, so 69 letters and the emoji make 71; it is dropped whole instead
// of being split in half. Blanks at the end don't count.
test.each([
  ['x'.repeat(100), 'x'.repeat(70)],
  [`${'x'.repeat(70)}  `, `${'x'.repeat(70)}  `],
  [`${'x'.repeat(69)}😀`, 'x'.repeat(69)],
])('a comment is kept within 70 characters (%#)', (typed, kept) => {
  expect(draftAfter('BTC', comment(typed)).publicMessage).toBe(kept);
});

// The scan does name an amount, an empty one, and that replaces '1'. Only an undefined amount
// would leave the typed one.
test('a scan fills only what it names, and one of another coin only raises the notice', () => {
  const filled = [amount('1'), comment('Rent'), scanned(addresses.BTC, { amount: '' })];
  const foreign: DraftEvent = { type: 'scanned', scan: { kind: 'foreign' } };
  const expected = { address: addresses.BTC, sum: '', publicMessage: 'Rent' };

  expect(draftAfter('BTC', ...filled, foreign)).toMatchObject({ ...expected, isAnotherAddress: true });
  expect(draftAfter('BTC', ...filled, foreign, { type: 'focused', field: 'address' }).isAnotherAddress).toBe(false);
});

// The structure address alters only where the money comes from, so the destination can stay.
test('a change of source empties amount and destination, a change of structure address only the amount', () => {
  const filled = [entered(addresses.ZOR), amount('1')];

  expect(
    draftAfter('ZOR', ...filled, { type: 'sourceChosen', source: zorSources.trade, structureAddress: 'first' }),
  ).toMatchObject({ address: '', sum: '', selectedStructureAddress: 'first' });
  expect(draftAfter('ZOR', ...filled, { type: 'structureAddressChosen', structureAddress: 'second' })).toMatchObject({
    address: addresses.ZOR,
    sum: '',
    selectedStructureAddress: 'second',
  });
});

// The focus is already on the address when the sum reports its end, and a field may clear only its
// own focus.
test('the end of editing that a phone reports late leaves the focus with the next field', () => {
  const draft = draftAfter(
    'BTC',
    { type: 'focused', field: 'sum' },
    { type: 'focused', field: 'address' },
    { type: 'left', field: 'sum' },
  );
  expect(draft.focus).toBe('address');
});

// `returned` and `outdated` both start a new check, but only the first counts as an action of the
// user and takes the press back.
test.each<[DraftEvent, string | undefined]>([
  [{ type: 'left', field: 'address' }, 'withdrawAll'],
  [amount('1'), undefined],
  [entered('another'), undefined],
  [{ type: 'returned' }, undefined],
  [{ type: 'outdated' }, 'withdrawAll'],
])('after %j the press that waits is %s', (event, waitingPress) => {
  expect(draftAfter('BTC', { type: 'withdrawAllPressed' }, event).waitingPress).toBe(waitingPress);
});
