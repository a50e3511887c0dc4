import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'VORDA.pro',
  slug: 'vorda',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  ios: { bundleIdentifier: 'pro.vorda.app' },
  android: {
    package: 'pro.vorda.app',
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-secure-store', 'expo-notifications', ['expo-camera', { barcodeScannerEnabled: true }]],
  experiments: { reactCompiler: true },
};

export default config;
