/*
 * Checks both directions of the payment text: what is written for the layout of each coin, and
 * what is read back or refused. Reading splits off the address first and takes the rest as fields,
 * so the form of the address is tested only when nothing follows it. A scanned amount goes through
 * the limits of a typed one.
 */
import { readCoinQrText, type ScannedPayment, writeCoinQrText } from './coinQrText';

const btc = '1BoatSLRHtKNngkdXEeobR76b53LETtpyT';
const zor = 'z'.repeat(67);
/**
 * Taken as a bare ZOR address by its length alone, although `isWellFormedAddress` wants 67
 * characters.
 */
const shortZor = 'z'.repeat(62);
const ever = `0:${'e'.repeat(64)}`;
const pzm = 'PRIZM-AAAA-BBBB-CCCC-DDDDD';

describe('writing an invoice', () => {
  // The layout is looked up by the ticker in upper case, so `zor` is written like `ZOR`. An empty
  // comment still leaves its colon, and a null key keeps its place as an empty field, or the
  // amount would be read as the key.
  test.each([
    ['ZOR', { comment: 'Rent' }, 'A:12.5'],
    ['zor', {}, 'A:12.5'],
    ['BIP', {}, 'A:12.5:'],
    ['ZAZ', { comment: 'Rent' }, 'A:12.5:Rent'],
    ['BTC', { comment: ' Rent: May ' }, 'A:12.5: Rent: May '],
    ['PZM', { publicKey: 'K', comment: 'Rent' }, 'A:K:12.5:Rent'],
    ['PZM', { publicKey: null }, 'A::12.5:'],
  ])('%s with %j', (ticker, fields, text) => {
    expect(writeCoinQrText(ticker, { address: 'A', amount: '12.5', comment: '', ...fields })).toBe(text);
  });
});

describe('reading a code', () => {
  // A comment is cut at 70 UTF-16 units. The emoji takes two of them, so after 69 letters the cut
  // falls inside it, and the half that is left is dropped too. For PZM the first field after the
  // address is the key, and an amount that is missing is read as `0`.
  test.each<[string, string, ScannedPayment]>([
    ['BTC', btc, { address: btc }],
    ['BTC', `${btc}:0.5`, { address: btc, amount: '0.5', comment: '' }],
    ['BTC', `${btc}:0.5:Rent`, { address: btc, amount: '0.5', comment: 'Rent' }],
    ['BTC', `${btc}:1:3:4:5:6:7:8:9:10`, { address: btc, amount: '1', comment: '3:4:5:6:7:8:9:10' }],
    ['BTC', `${btc}:1:${'x'.repeat(500)}`, { address: btc, amount: '1', comment: 'x'.repeat(70) }],
    ['BTC', `${btc}:1:${'x'.repeat(69)}🎂`, { address: btc, amount: '1', comment: 'x'.repeat(69) }],
    ['ZOR', zor, { address: zor }],
    ['ZOR', shortZor, { address: shortZor }],
    ['ZOR', `${zor}:12.5`, { address: zor, amount: '12.5' }],
    ['ZAZ', `${zor}:12.5:Rent`, { address: zor, amount: '12.5' }],
    ['EVER', ever, { address: ever }],
    ['EVER', `${ever}:3`, { address: ever, amount: '3', comment: '' }],
    ['EVER', `${ever}:3:Rent`, { address: ever, amount: '3', comment: 'Rent' }],
    ['PZM', pzm, { address: pzm }],
    ['PZM', `${pzm}:K`, { address: pzm, publicKey: 'K', amount: '0', comment: '' }],
    ['PZM', `${pzm}:K:7:Rent`, { address: pzm, publicKey: 'K', amount: '7', comment: 'Rent' }],
  ])('%s: %s', (ticker, text, payment) => {
    expect(readCoinQrText(ticker, text)).toEqual({ kind: 'payment', ...payment });
  });

  // For EVER both the length and the colon count: `ever` with one more letter has 67 characters,
  // while 66 letters alone have the right length but no colon.
  test.each([
    ['ZOR', btc],
    ['ZOR', 'z'.repeat(66)],
    ['ZAZ', '-'.repeat(67)],
    ['EVER', `${ever}e`],
    ['EVER', 'e'.repeat(66)],
    ['PZM', btc],
    ['PZM', ''],
  ])('%s takes "%s" for another coin', (ticker, text) => {
    expect(readCoinQrText(ticker, text)).toEqual({ kind: 'foreign' });
  });

  test('a coin without a layout reads nothing', () => {
    expect(readCoinQrText('ZIZ', `${btc}:1`)).toBeUndefined();
  });

  // A refused amount comes back empty, and the address is kept. `1,5` has a decimal comma, but in
  // `1,250` the comma may also separate thousands, so nothing is filled in. Decimals are cut, not
  // rounded, and of thirty nines the first twelve stay.
  test.each([
    ['1e5', ''],
    ['-5', ''],
    ['Infinity', ''],
    ['0x10', ''],
    ['.5', ''],
    ['1.2.3', ''],
    ['1 000', ''],
    ['', ''],
    ['1,5', '1.5'],
    ['1,250', ''],
    ['0.000000019', '0.00000001'],
    ['9'.repeat(30), '9'.repeat(12)],
  ])('the amount "%s" fills in "%s"', (scanned, amount) => {
    // Matched only in part, because a BTC payment also carries a comment and a ZOR one does not.
    expect(readCoinQrText('BTC', `${btc}:${scanned}`)).toMatchObject({ address: btc, amount });
    expect(readCoinQrText('ZOR', `${zor}:${scanned}`)).toMatchObject({ address: zor, amount });
  });
});
