/*
 * Moves the iOS application to scenes in two steps. The Info.plist gains a manifest that names a
 * scene delegate, and the generated AppDelegate gains that class and loses the code that made the
 * window. Neither works alone, since iOS looks the class up by the name in the manifest.
 */
import { type ConfigPlugin, withAppDelegate, withInfoPlist } from 'expo/config-plugins';

import { change } from './change';

/**
 * Matched as plain text, so each blank and line break counts.
 */
const windowOfApplication = `#if os(iOS) || os(tvOS)
    window = UIWindow(frame: UIScreen.main.bounds)
    factory.startReactNative(
      withModuleName: "main",
      in: window,
      launchOptions: launchOptions)
#endif

    return`;

/**
 * Xcode fills in the module's name, which is part of a Swift class's name at run time.
 */
const SCENES = {
  UIApplicationSupportsMultipleScenes: false,
  UISceneConfigurations: {
    UIWindowSceneSessionRoleApplication: [
      { UISceneConfigurationName: 'Default', UISceneDelegateClassName: '$(PRODUCT_MODULE_NAME).SceneDelegate' },
    ],
  },
};

/** iOS 27 ends an application at launch whose window does not belong to a scene. */
const withScenes: ConfigPlugin = (config) => {
  const withManifest = withInfoPlist(config, ({ modResults, ...rest }) => ({
    ...rest,
    modResults: { ...modResults, UIApplicationSceneManifest: SCENES },
  }));

  return withAppDelegate(withManifest, (project) => {
    const delegate = project.modResults;
    const head = 'class AppDelegate: ExpoAppDelegate';
    change(delegate, `${head} {`, `${head}, ExpoReactNativeFactoryProvider {`);
    change(delegate, windowOfApplication, '    // The window is made by the scene.\n    return');
    change(
      delegate,
      'class ReactNativeDelegate:',
      'class SceneDelegate: ExpoAppSceneDelegate {}\n\nclass ReactNativeDelegate:',
    );
    return project;
  });
};

export default withScenes;
