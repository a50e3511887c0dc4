import { type ConfigPlugin, withXcodeProject } from 'expo/config-plugins';

/** Gradle always keeps the source map of a release. Xcode does so only where it is told the place. */
const withSourceMap: ConfigPlugin = (config) =>
  withXcodeProject(config, (project) => {
    project.modResults.addBuildProperty('SOURCEMAP_FILE', '"$(PROJECT_DIR)/main.jsbundle.map"');
    return project;
  });

export default withSourceMap;
