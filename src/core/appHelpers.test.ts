import * as helpers from './appHelpers';

type Helpers = typeof helpers;
type Case = { [Name in keyof Helpers]: [Name, Parameters<Helpers[Name]>, ReturnType<Helpers[Name]>] }[keyof Helpers];

it.each<Case>([
  ['countDigitsForCcy', ['btc'], 8],
  ['countDigitsForCcy', ['shib'], 0],
  ['countDigitsForCcy', [], 2],
  ['countDigitsForFiat', ['pzm'], 4],
  ['countDigitsForGlassFiatValue', ['btc'], 4],
  ['countDigitsForExchangeOrders', ['ZAZUSDT', 'USDT'], 4],
  ['countDigitsForExchangeOrders', ['ZAZUSDT', 'ZAZ'], 2],
  ['countDigitsForExchangeOrders', ['ZORUSDT', 'USDT'], 8],
  ['countDigitsForExchangeOrders', ['SHIBBNB', 'SHIB'], 0],
  ['countDigitsForExchangeOrders', ['SHIBBNB', 'BNB'], 8],
  ['countDigitsForCourse', ['0.000009', 'BTC'], 8],
  ['countDigitsForCourse', ['0.00001', 'BTC'], 5],
  ['countDigitsForCourse', ['0.0001', 'BTC'], 4],
  ['countDigitsForCourse', ['abc', 'BTC'], 4],
  ['countDigitsForCourse', [1, 'BTC'], 2],
  ['countDigitsForCourse', [3, 'ZOR', true], 4],
  ['countDigitsForP2PVolume', ['9999.1', 'BTC'], 0],
  ['countDigitsForP2PVolume', [1, 'BTC'], 2],
  ['countDigitsForP2PVolume', ['0.0001', 'BTC'], 4],
  ['countDigitsForP2PVolume', ['abc', 'BTC'], 8],
  ['trimSeparator', [1234.5678], '1,234.56'],
  ['trimSeparator', ['-1234567.50001', 4], '-1,234,567.5'],
  ['trimSeparator', [5e-8, 8], '0.00000005'],
  ['trimNumber', ['123456789012.123456789', 8], '123456789012.12345678'],
  ['trimNumber', ['9.99', 0], '9'],
  ['addSeparator', ['1000.12345'], '1,000.12345'],
  ['fixedNumber', ['1.50000000', 'BTC'], '1.5'],
  ['fixedNumber', ['1.005', 'ZOR'], '1.01'],
  ['fixedNumber', [100], '100'],
  ['fixedNumber', ['abc', 'BTC'], 0],
  ['fixedNumber', [1.23456, 'no'], 1.23456],
  ['getCourseLocation', ['BTC'], 'BitcoinAverage'],
  ['getCourseLocation', ['BTC', true], 'cmc'],
  ['compareVersionsApp', ['1.2.3', '1.2.4'], true],
  ['compareVersionsApp', ['1.x.3', '1.2.4'], true],
  ['compareVersionsApp', ['2.0', '1.5'], false],
  ['compareVersionsApp', ['1.10', '1.9'], false],
  ['compareVersionsApp', ['1.2', '1.2.1'], false],
])('%s of %j is %j', (name, values, expected) => {
  expect(Reflect.apply({ ...helpers }[name], undefined, values)).toBe(expected);
});

it('appends a page without repeating an id, and keeps records that have none', () => {
  type Row = { id?: number | string; page: number };
  const first: Row[] = [{ id: 1, page: 1 }, { page: 1 }];
  const second: Row[] = [{ id: '1', page: 2 }, { id: 2, page: 2 }, { page: 2 }];
  expect(helpers.removeDuplicate(first, second, 'id')).toEqual([...first, ...second.slice(1)]);
});
