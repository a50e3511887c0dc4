// Libraries with a native half, which is not there in tests.
require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('expo-media-library', () => ({}));
jest.mock('expo-notifications', () => ({}));

// Every browser has it, and the tests' stand-in for one has not.
globalThis.TextEncoder ??= require('node:util').TextEncoder;
