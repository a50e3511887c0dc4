import * as library from 'expo-notifications';

import { listenToPushes, requestPushToken } from './push';

jest.mock('expo', () => ({ isRunningInExpoGo: () => false }));
jest.mock('expo-notifications', () => {
  const trigger = { type: 'push', payload: { type: 'NEWS_BROADCAST' } };
  const tap = { actionIdentifier: 'tap', notification: { request: { identifier: 'news', content: {}, trigger } } };
  let lastResponse: unknown = tap;
  const listen = () => ({ remove: jest.fn() });
  /** The native side may also tell a new listener of the tap that it keeps. */
  const listenToTaps = (onTap: (response: unknown) => void) => {
    queueMicrotask(() => onTap(tap));
    return listen();
  };
  return {
    DEFAULT_ACTION_IDENTIFIER: 'tap',
    AndroidImportance: {},
    setNotificationHandler: jest.fn(),
    setNotificationChannelAsync: jest.fn(),
    addNotificationResponseReceivedListener: listenToTaps,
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
