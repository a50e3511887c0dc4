import type { ExpoConfig } from 'expo/config';

import permissionTexts from './src/i18n/permissionTexts.json';

const BRAND_BLUE = '#017CFF';

const usage = permissionTexts.en;

/** What iOS says when it asks for a permission. */
const localeOf = ({ camera, faceId, readPhotos, savePhotos }: typeof usage) => ({
  ios: {
    NSCameraUsageDescription: camera,
    NSFaceIDUsageDescription: faceId,
    NSPhotoLibraryUsageDescription: readPhotos,
    NSPhotoLibraryAddUsageDescription: savePhotos,
  },
});
// iOS takes Chinese in each script for a language of its own.
const { zh, ...others } = permissionTexts;
const locales = Object.entries({ ...others, 'zh-Hant': zh, 'zh-Hans': zh });

// The links of the web site and of the service open the application, provided that their `.well-known` files name it.
const domain = process.env.EXPO_PUBLIC_DOMAIN?.replace(/\/+$/, '');
const sites = [process.env.EXPO_PUBLIC_WEB_SITE || `${domain}/site`, domain].flatMap((address) =>
  address?.startsWith('https:') ? [new URL(address)] : [],
);
const linksOf = ({ host, pathname }: URL) => {
  const root = pathname.replace(/\/$/, '');
  return [
    ...['app', 'offer'].map((name) => ({ scheme: 'https', host, path: `${root}/${name}` })),
    ...['app', 'offer', 'myoffer', 'order'].map((name) => ({ scheme: 'https', host, pathPrefix: `${root}/${name}/` })),
  ];
};

const googleServices = process.env.GOOGLE_SERVICES_JSON;

const config: ExpoConfig = {
  name: 'VORDA.pro',
  slug: 'vorda',
  scheme: 'vorda',
  version: '1.0.0',
  icon: './assets/app/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  locales: Object.fromEntries(locales.map(([language, texts]) => [language, localeOf(texts)])),
  ios: {
    bundleIdentifier: 'pro.vorda.app',
    associatedDomains: sites.length ? [...new Set(sites.map(({ host }) => `applinks:${host}`))] : undefined,
    infoPlist: { CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: 'pro.vorda.app',
    // Without this file of the deployment Android gets no pushes.
    googleServicesFile: googleServices === 'none' ? undefined : googleServices,
    // What is stored is bound to this device, and of no use on another.
    allowBackup: false,
    // Libraries ask for these; the application neither draws over others nor reads the gallery.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    intentFilters: sites.map((site) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: linksOf(site),
    })),
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptiveIcon.png',
      monochromeImage: './assets/app/adaptiveIcon.png',
      backgroundColor: BRAND_BLUE,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins: [
    './scripts/native/withReleaseSettings',
    './scripts/native/withScenes',
    './scripts/native/withSinglePosts',
    './scripts/native/withHarmlessIntents',
    './scripts/native/withSourceMap',
    ['expo-secure-store', { faceIDPermission: usage.faceId }],
    ['expo-local-authentication', { faceIDPermission: usage.faceId }],
    // No language of the application is written from the right, and a phone set to one must not start mirrored.
    ['expo-localization', { supportsRTL: false }],
    [
      'expo-image-picker',
      { photosPermission: usage.readPhotos, cameraPermission: usage.camera, microphonePermission: false },
    ],
    // Pictures are only written to the gallery, so no permission to read it is asked for.
    [
      'expo-media-library',
      { photosPermission: usage.readPhotos, savePhotosPermission: usage.savePhotos, granularPermissions: [] },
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
    [
      'expo-camera',
      {
        barcodeScannerEnabled: true,
        cameraPermission: usage.camera,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
  ],
  experiments: { reactCompiler: true },
};

export default config;
