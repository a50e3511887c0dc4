// What a phone's native side answers. The libraries' own scripts run above it as they do in the application.
const { NativeModules, Platform } = require('react-native');

jest.unmock('react-native/Libraries/AppState/AppState');
jest.unmock('react-native/Libraries/Linking/Linking');
// The preset claims to be Expo Go, where Android has no pushes.
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
jest.mock('expo-crypto', () => ({ getRandomValues: (bytes) => require('node:crypto').randomFillSync(bytes) }));
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
require('react-native-gesture-handler/jestSetup');

const window = { width: 390, height: 844, scale: 3, fontScale: 1 };
const metrics = { frame: { x: 0, y: 0, ...window }, insets: { top: 47, right: 0, bottom: 34, left: 0 } };
const granted = async () => ({ status: 'granted', granted: true });
const quiet = { addListener() {}, removeListeners() {} };
const provide = (name, module) =>
  Object.defineProperty(NativeModules, name, { configurable: true, value: { ...quiet, ...module } });

// The timers of a start end with it. A Jest spy here would make the testing library take them for fake ones.
const timers = [];
const { setTimeout: setNodeTimeout } = globalThis;
globalThis.setTimeout = (...args) => timers[timers.push(setNodeTimeout(...args).unref()) - 1];

/** Lays the native side under a fresh start of the application. `device` is what outlives it. */
globalThis.installNativeHalves = (device) => {
  const { DeviceEventEmitter } = require('react-native');
  let isRunning = true;
  const emit = (...event) => isRunning && DeviceEventEmitter.emit(...event);
  const { Networking, WebSocketModule, cut, isBusy } = require('./wire')(emit);
  const { preferences, secrets } = device;
  const links = { getInitialURL: async () => device.launchLink ?? null };

  Object.entries({
    Networking,
    WebSocketModule,
    [Platform.OS === 'ios' ? 'LinkingManager' : 'IntentAndroid']: links,
    AppState: { getConstants: () => ({ initialAppState: 'active' }), getCurrentAppState() {} },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => (device.hasLeft = true) },
    DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
    PermissionsAndroid: {
      shouldShowRequestPermissionRationale: async () => false,
      requestPermission: async () => 'granted',
    },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: metrics }) },
    RNCNetInfo: { configure() {}, getCurrentState: async () => ({ type: 'wifi', isConnected: true }) },
    RNCWebViewModule: { shouldStartLoadWithLockIdentifier: (isAllowed) => (device.mayLoadPage = isAllowed) },
    RNCAsyncStorage: {
      multiGet: ([key], done) => done(null, [[key, preferences.get(key) ?? null]]),
      multiSet: ([[key, value]], done) => done(void preferences.set(key, value)),
      multiRemove: ([key], done) => done(void preferences.delete(key)),
    },
  }).forEach(([name, module]) => provide(name, module));

  Object.assign(globalThis.expo.modules, {
    ExpoApplication: {
      androidId: '0123456789abcdef',
      getIosIdForVendorAsync: async () => 'A-VENDOR-ID',
      nativeApplicationVersion: '1.0.0',
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
    },
    ExpoLocalAuthentication: {
      isEnrolledAsync: async () => device.hasFinger,
      getEnrolledLevelAsync: async () => (device.hasFinger ? 3 : 1),
      supportedAuthenticationTypesAsync: async () => [1],
      authenticateAsync: async () => ({ success: true }),
    },
    ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
    ExpoNotificationChannelGroupManager: {},
    ExpoNotificationPermissionsModule: { requestPermissionsAsync: granted },
    ExpoPushTokenManager: {
      getDevicePushTokenAsync: async () => 'a-push-token',
      addListener: (...listener) => DeviceEventEmitter.addListener(...listener),
    },
    ExpoNotificationsHandlerModule: quiet,
    ExpoNotificationsEmitter: {
      ...quiet,
      getLastNotificationResponse: () => device.lastTap ?? null,
      clearLastNotificationResponse: () => (device.lastTap = undefined),
    },
    ExpoMediaLibraryNext: { Query: class {}, Asset: class {}, Album: class {} },
    ExponentImagePicker: {
      requestCameraPermissionsAsync: granted,
      launchCameraAsync: async () => ({ canceled: !device.photo, assets: device.photo ? [device.photo] : null }),
    },
    ExpoCamera: { requestCameraPermissionsAsync: granted },
  });

  for (const part of ['setUpXHR', 'setUpNavigator']) require(`react-native/Libraries/Core/${part}`);
  const stop = () => {
    isRunning = false;
    cut();
    timers.splice(0).forEach(clearTimeout);
  };
  return { emit, stop, isBusy };
};
