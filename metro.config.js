const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const { writeChartPage } = require('./scripts/chartPage');
const { requireReleaseSettings } = require('./scripts/release');

// Every build comes by here: the browser's, Gradle's and Xcode's.
if (process.env.NODE_ENV === 'production') requireReleaseSettings();
writeChartPage();

const config = getDefaultConfig(__dirname);

// Settings are written into the transformed files, so other settings need other files in the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([getConfig(__dirname).exp, settings]);
config.resolver.assetExts.push('wasm');
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
