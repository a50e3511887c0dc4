/*
 * Runs `prepareWithdrawal` on drafts built from real form events and on circumstances that are fit
 * for sending. The first tests look at what the withdrawal carries for BTC, PZM and ZOR. The table
 * then spoils or shifts one condition per row and asks whether a withdrawal still comes out.
 */
import { type DraftEvent, zorSources } from './draft';
import { addresses, amount, draftAfter, entered } from './draft.fixture';
import { type Circumstances, prepareWithdrawal } from './prepareWithdrawal';

/**
 * The balance is exactly what 5 BTC cost: 5 + 0.2 + 0.1 = 5.3. The off-chain commission of 7 would
 * break that sum at once if it were taken by mistake.
 */
const usual: Circumstances = {
  destination: {
    status: 'accepted',
    fees: { isVordaAddress: false, offchainCommission: '7', onchainCommission: '0.2', profit: '0.1' },
  },
  keyStatus: 'matching',
  availableBalance: '5.3',
  minOutput: '1',
  tradeAddress: 'own',
  isBarredByMoratorium: false,
  currency: 'EUR',
  dollarCourse: '2',
};

/**
 * The address goes in with spaces and in lower case, so the expected addresses below also prove
 * the tidying. Later events work on the filled draft.
 */
const prepare = (ticker: keyof typeof addresses, events: DraftEvent[] = [], unusual?: Partial<Circumstances>) =>
  prepareWithdrawal(draftAfter(ticker, entered(` ${addresses[ticker].toLowerCase()} `), amount('5'), ...events), {
    ...usual,
    ...unusual,
  });

test('a withdrawal carries trimmed texts, a cut amount and the fees of its destination', () => {
  // The ninth decimal is cut, not rounded up: 5.00000001 would cost 5.30000001 and exceed the
  // balance.
  expect(prepare('BTC', [amount('5.000000009'), { type: 'commentTyped', text: ' Rent ' }])).toEqual({
    walletName: 'BTC',
    address: addresses.BTC,
    sum: '5',
    networkCommission: '0.2',
    platformCommission: '0.1',
    finalSum: '5.3',
    publicMessage: 'Rent',
    publicKey: '',
    minOutput: '1',
    currency: 'EUR',
    dollarCourse: '2',
    isVordaAddress: false,
    networkFeePriority: 'MEDIUM',
  });
});

test('PZM goes in upper case with its key and the fee of the scale', () => {
  // The on-chain commission of 0.2 is not used here: 5 + 0.05 + 0.1 = 5.15.
  expect(prepare('PZM', [{ type: 'keyTyped', text: ' key ' }])).toMatchObject({
    address: addresses.PZM,
    publicKey: 'key',
    networkCommission: '0.05',
    finalSum: '5.15',
  });
});

test('ZOR names its source and no off-chain flag', () => {
  const structure: DraftEvent = { type: 'sourceChosen', source: zorSources.structure, structureAddress: 'club' };

  expect(prepare('ZOR')).toMatchObject({ isTradeBalanceZOR: true, currentWalletTradeAddress: 'own' });
  // `toMatchObject` overlooks extra properties, so the absence of the flag needs its own
  // expectation.
  expect(prepare('ZOR')).not.toHaveProperty('isVordaAddress');
  expect(prepare('ZOR', [structure, entered(addresses.ZOR), amount('5')])).toMatchObject({
    isTradeBalanceZOR: false,
    kelmAddress: 'club',
  });
});

// Limits are tested on their edge: 1 passes a minimum of 1 and 0.99999999 does not. Zero fails
// even with a minimum of zero, because the sum must be positive.
test.each<[string, boolean, keyof typeof addresses, DraftEvent[], Partial<Circumstances>]>([
  ['the minimum', true, 'BTC', [amount('1')], {}],
  ['less than the minimum', false, 'BTC', [amount('0.99999999')], {}],
  ['a minimum that is not known yet', false, 'BTC', [], { minOutput: undefined }],
  ['nothing', false, 'BTC', [amount('0')], { minOutput: '0' }],
  ['a total above the balance', false, 'BTC', [amount('5.00000001')], {}],
  ['an address in the midst of editing', false, 'BTC', [{ type: 'focused', field: 'address' }], {}],
  ['a check that still runs', false, 'BTC', [], { destination: { status: 'checking' } }],
  ['a moratorium', false, 'ZOR', [], { isBarredByMoratorium: true }],
  ['a key that awaits its comparison', false, 'PZM', [], { keyStatus: 'waiting' }],
  ['a wrong key', false, 'PZM', [], { keyStatus: 'mismatching' }],
  ['a key that could not be compared', true, 'PZM', [], { keyStatus: 'unchecked' }],
])('with %s the form may go on: %s', (_name, mayGoOn, ticker, events, unusual) => {
  expect(prepare(ticker, events, unusual) !== undefined).toBe(mayGoOn);
});
