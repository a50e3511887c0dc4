// Nothing compiles the native projects here. So this looks into those that Expo has just made, and into the libraries
// that their changes lean on: an update that moves one of these places fails by its name.
import { readFileSync } from 'node:fs';

import { getConfig } from 'expo/config';
import { IOSConfig } from 'expo/config-plugins';

// Both folders follow the application's names in `app.config.ts`.
const android = `android/app/src/main/java/${getConfig('.').exp.android?.package?.replaceAll('.', '/')}`;
const ios = `ios/${IOSConfig.XcodeUtils.getProjectName('.')}`;
const network = 'node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react/modules/network';
const pushes = 'node_modules/expo-notifications/android/src/main/java/expo/modules/notifications/service/delegates';

/** What must hold, and the texts in each file that make it so. */
const places: Record<string, Record<string, string[]>> = {
  'iOS opens the window in a scene': {
    [`${ios}/Info.plist`]: ['<string>$(PRODUCT_MODULE_NAME).SceneDelegate</string>'],
    [`${ios}/AppDelegate.swift`]: ['ExpoReactNativeFactoryProvider {', 'class SceneDelegate: ExpoAppSceneDelegate {}'],
    'node_modules/expo/ios/AppDelegates/ExpoAppSceneDelegate.swift': ['let provider = appDelegate as? ExpoReactNative'],
  },
  'Android sends a POST once': {
    [`${android}/MainApplication.kt`]: ['isOneShot() = true', 'addInterceptor(SentOnce)'],
    [`${network}/OkHttpClientProvider.kt`]: ['return factory?.createNewNetworkModuleClient()'],
    [`${network}/NetworkingModule.kt`]: ['OkHttpClientProvider.createClient('],
  },
  'Android takes no link for a tapped push': {
    [`${android}/MainActivity.kt`]: ['else withoutForeignExtras(intent)', 'setIntent(withoutForeignExtras(intent))'],
    [`${pushes}/ExpoNotificationLifecycleListener.kt`]: ['activity.intent?.extras'],
  },
};

for (const [purpose, files] of Object.entries(places))
  for (const [file, texts] of Object.entries(files)) {
    const content = readFileSync(file, 'utf8');
    for (const text of texts.filter((each) => !content.includes(each))) {
      console.error(`It is not sure any more that ${purpose}: ${file} lacks "${text}".`);
      process.exitCode = 1;
    }
  }
