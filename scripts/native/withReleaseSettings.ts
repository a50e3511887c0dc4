import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

import { requirePushes, requireReleaseSettings } from '../release';

/** A native project holds the settings that it is made with, so a release's is refused without them. */
const withReleaseSettings: ConfigPlugin = (config) => {
  const forIos = withDangerousMod(config, [
    'ios',
    (project) => {
      requireReleaseSettings();
      return project;
    },
  ]);
  return withDangerousMod(forIos, [
    'android',
    (project) => {
      requireReleaseSettings();
      requirePushes();
      return project;
    },
  ]);
};

export default withReleaseSettings;
