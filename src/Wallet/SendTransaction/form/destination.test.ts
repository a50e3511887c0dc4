/*
 * Checks how `judgeDestination` turns a draft and the service's verdicts into one result. Each row
 * builds its draft by running events through the real reducer, so the scan flag and the focus
 * arise as they do in the form. The first table covers the general check alone, the second adds
 * the ZOR check.
 */
import { noFees } from '../../rules/withdrawalFees';
import { type Destination, judgeDestination } from './destination';
import type { DraftEvent } from './draft';
import { addresses, draftAfter, entered, scanned } from './draft.fixture';
import type { Verdict } from './useServiceCheck';

/**
 * One fee is set so that the checked fees can be told from the `noFees` fallback.
 */
const fees = { ...noFees, onchainCommission: '0.1' };
const waiting: Verdict = { status: 'waiting' };
const accepted: Verdict = { status: 'accepted' };
const unanswered: Verdict = { status: 'unanswered' };
/**
 * The address text should surface only when the ZOR check refuses; a general refusal yields
 * `invalid` without it.
 */
const refused: Verdict = { status: 'refused', rejection: { kind: 'failure', params: { address: ['Not this one'] } } };
const focused: DraftEvent = { type: 'focused', field: 'address' };

// The first three rows are accepted by the service and still fail, because emptiness and format
// are judged first. Waiting reads as `editing` only while the address has the focus.
test.each<[string, DraftEvent[], Verdict, Destination]>([
  ['BTC', [entered('  ')], accepted, { status: 'empty' }],
  ['BTC', [entered('1abc')], accepted, { status: 'invalid' }],
  ['BTC', [scanned('1abc')], accepted, { status: 'invalid' }],
  ['BTC', [focused, entered(addresses.BTC)], waiting, { status: 'editing' }],
  ['BTC', [entered(addresses.BTC)], waiting, { status: 'checking' }],
  ['BTC', [entered(addresses.BTC)], unanswered, { status: 'unanswered' }],
  ['BTC', [entered(addresses.BTC)], refused, { status: 'invalid' }],
  ['BTC', [entered(addresses.BTC)], accepted, { status: 'accepted', fees }],
  ['ZIZ', [entered('anything')], accepted, { status: 'accepted', fees }],
])('a destination of %s is judged by its format and the general check (%#)', (ticker, events, general, expected) => {
  expect(judgeDestination(draftAfter(ticker, ...events), { general, fees })).toEqual(expected);
});

/**
 * Too short for a typed address, but a scanned one is left to the ZOR check. A general refusal
 * then only costs the fees, and typing one more letter ends the exception.
 */
const short = 'z'.repeat(62);

// The ZOR verdict comes first in a row, the general one second.
test.each<[DraftEvent[], Verdict, Verdict, Destination]>([
  [[entered(addresses.ZOR)], accepted, accepted, { status: 'accepted', fees }],
  [[entered(addresses.ZOR)], waiting, accepted, { status: 'checking' }],
  [[entered(addresses.ZOR)], accepted, waiting, { status: 'checking' }],
  [[entered(addresses.ZOR)], unanswered, accepted, { status: 'unanswered' }],
  [[entered(addresses.ZOR)], refused, accepted, { status: 'invalid', serviceText: 'Not this one' }],
  [[entered(addresses.ZOR)], accepted, refused, { status: 'invalid' }],
  [[entered(short)], accepted, accepted, { status: 'invalid' }],
  [[scanned(short)], accepted, accepted, { status: 'accepted', fees }],
  [[scanned(short)], accepted, refused, { status: 'accepted', fees: noFees }],
  [[scanned(short), entered(`${short}z`)], accepted, accepted, { status: 'invalid' }],
])('a ZOR destination needs the ZOR check too (%#)', (events, zor, general, expected) => {
  expect(judgeDestination(draftAfter('ZOR', ...events), { general, zor, fees })).toEqual(expected);
});
