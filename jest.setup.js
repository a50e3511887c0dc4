// Libraries with a native half, which is not there in tests.
require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('expo-media-library', () => ({}));
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('expo-application', () => ({ getAndroidId: () => '0123456789abcdef', nativeApplicationVersion: '1.0.0' }));
jest.mock('expo-crypto', () => ({ getRandomValues: (bytes) => require('node:crypto').randomFillSync(bytes) }));
jest.mock('expo-secure-store', () => {
  const entries = new Map();
  return {
    getItemAsync: async (key) => entries.get(key) ?? null,
    setItemAsync: async (key, value) => void entries.set(key, value),
    deleteItemAsync: async (key) => void entries.delete(key),
  };
});
jest.mock('expo-notifications', () => ({}));

// Every browser has it, and the tests' stand-in for one has not.
globalThis.TextEncoder ??= require('node:util').TextEncoder;
