import * as library from 'expo-notifications';

import { listenToPushes, requestPushToken } from './push';

jest.mock('expo', () => ({ isRunningInExpoGo: () => false }));
jest.mock('expo-notifications', () => {
  let lastResponse: unknown = {
    actionIdentifier: 'tap',
    notification: { request: { content: {}, trigger: { type: 'push', payload: { type: 'NEWS_BROADCAST' } } } },
  };
  const listen = () => ({ remove: jest.fn() });
  return {
    DEFAULT_ACTION_IDENTIFIER: 'tap',
    AndroidImportance: {},
    setNotificationHandler: jest.fn(),
    setNotificationChannelAsync: jest.fn(),
    addNotificationResponseReceivedListener: listen,
    addPushTokenListener: listen,
    getLastNotificationResponse: () => lastResponse,
    clearLastNotificationResponse: () => (lastResponse = null),
    requestPermissionsAsync: async () => ({ granted: false }),
    getDevicePushTokenAsync: jest.fn(async () => ({ data: 'device-token' })),
  };
});

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('the tap that launched the application reaches the first listener that stays, once', async () => {
  const [gone, first, second] = [jest.fn(), jest.fn(), jest.fn()];
  const listen = (onTap: jest.Mock) => listenToPushes({ onTap, onToken: jest.fn(), onText: jest.fn() });
  listen(gone)();
  listen(first);
  listen(second);
  await settle();
  expect([gone, first, second].map(({ mock }) => mock.calls)).toEqual([[], [[{ type: 'NEWS_BROADCAST' }]], []]);
});

test('a refused permission still gives the token, and a failing service gives none', async () => {
  expect(await requestPushToken()).toBe('device-token');

  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(library.getDevicePushTokenAsync).mockRejectedValueOnce(new Error('offline'));
  expect(await requestPushToken()).toBeUndefined();
});
