import AsyncStorage from '@react-native-async-storage/async-storage';

import { randomBytes } from '@/platform/randomBytes';
import { secureStore } from '@/platform/secureStore';

import { apiClient } from '../api/apiClient';
import { getHashCash } from '../appHelpers';
import { deviceStorage } from '../deviceStorage';
import { deviceCrypto } from './deviceCrypto';
import { encryptAESValue } from './encryptAESValue';
import { secureStorage } from './secureStorage';

jest.mock('../config', () => ({ ...jest.requireActual('../config'), deviceSalt: '' }));
jest.mock('@/platform/randomBytes', () => ({
  randomBytes: jest.fn(jest.requireActual('@/platform/randomBytes').randomBytes),
}));

describe('what the service reads', () => {
  it('wraps a code word in the envelope', async () => {
    jest.mocked(randomBytes).mockReturnValueOnce(Uint8Array.of(1, 2, 3, 4, 5, 6, 7, 8));
    expect(await encryptAESValue('river', 'river')).toMatch(
      /^\{"ct":"\+4YVUEkZg9ynep3B5YbfSg==","iv":"[0-9a-f]{32}","s":"0102030405060708"\}$/,
    );
  });

  it('finds the first stamp whose digest begins with two zeros', async () => {
    const payload = { deviceId: 'device-1', email: 'anna@example.com', password: 'Aa1!aaaa' };
    jest.spyOn(apiClient, 'get').mockResolvedValueOnce({ kind: 'success', params: undefined, data: '1700000000' });
    // Draws 123,456: these bytes hold what it lies above the lower bound.
    jest.mocked(randomBytes).mockReturnValueOnce(Uint8Array.of(0, 0x01, 0xe1, 0xdc));
    expect(await getHashCash(payload)).toMatchObject({
      data: `1:2:1700000000:${JSON.stringify(payload)}:MTIzNDU2:MTAwMTAwMTA=`,
    });
  });

  it("makes no stamp without the service's time", async () => {
    jest.spyOn(apiClient, 'get').mockResolvedValueOnce({ kind: 'success', params: undefined, data: undefined });
    expect(await getHashCash({})).toEqual({ kind: 'failure' });
  });
});

describe('secrets on the device', () => {
  it('encrypts anew each time', async () => {
    const [first, second] = [await deviceCrypto.encrypt('пин 密码'), await deviceCrypto.encrypt('пин 密码')];
    expect(first).not.toBe(second);
    expect([await deviceCrypto.decrypt(first), await deviceCrypto.decrypt(second)]).toEqual(['пин 密码', 'пин 密码']);
  });

  it('still reads what earlier versions have stored', async () => {
    expect(await deviceCrypto.decrypt('U2FsdGVkX1+obXrnSfYR3tGDJQLF5D75tPqzitPxfs4=')).toBe('123456');
  });

  it.each([
    ['another device', 'U2FsdGVkX18Clp/9mS4oCrowXVBZT/3AXQgCIu109Fo='],
    ['damage', '%%%'],
  ])('deletes an entry that does not decrypt: %s', async (_, entry) => {
    await secureStore.write('pinCode', entry);
    expect(await secureStorage.readSecret('pinCode')).toEqual({ kind: 'undecryptable' });
    expect(await secureStorage.readSecret('pinCode')).toEqual({ kind: 'absent' });
  });

  it('keeps an entry while the store is locked', async () => {
    await secureStorage.setSecureStorage('pinCode', '123456');
    expect(await secureStore.read('pinCode')).toMatch(/^U2FsdGVkX1/);
    jest.spyOn(secureStore, 'read').mockRejectedValueOnce(new Error('locked'));
    expect(await secureStorage.readSecret('pinCode')).toEqual({ kind: 'unreadable' });
    expect(await secureStorage.readSecret('pinCode')).toEqual({ kind: 'value', value: '123456' });
  });
});

it('gets by with a key-value store that refuses', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('refused'));
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  expect(await deviceStorage.getItem('language')).toBe(false);
  expect(await deviceStorage.trySetItem('language', 'ru')).toBe(false);
  await expect(deviceStorage.readItem('root')).rejects.toThrow('refused');
});
