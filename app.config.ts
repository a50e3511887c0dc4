import type { ExpoConfig } from 'expo/config';

const BRAND_BLUE = '#017CFF';

const config: ExpoConfig = {
  name: 'VORDA.pro',
  slug: 'vorda',
  scheme: 'vorda',
  version: '1.0.0',
  icon: './assets/app/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  ios: { bundleIdentifier: 'pro.vorda.app' },
  android: {
    package: 'pro.vorda.app',
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptiveIcon.png',
      monochromeImage: './assets/app/adaptiveIcon.png',
      backgroundColor: BRAND_BLUE,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins: [
    'expo-secure-store',
    // Pictures are only written to the gallery, so no permission to read it is asked for.
    [
      'expo-media-library',
      { savePhotosPermission: 'VORDA.pro saves the QR code of your invoice to your photos.', granularPermissions: [] },
    ],
    ['expo-notifications', { defaultChannel: 'default', icon: './assets/app/notificationIcon.png', color: BRAND_BLUE }],
    [
      'expo-splash-screen',
      {
        image: './assets/app/splash.png',
        imageWidth: 160,
        backgroundColor: '#009CFF',
        dark: { backgroundColor: '#10487D' },
      },
    ],
    ['expo-camera', { barcodeScannerEnabled: true }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
