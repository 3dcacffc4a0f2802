const { getDefaultConfig } = require('expo/metro-config');

const settings = require('./scripts/settings.cjs');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.cacheVersion = settings;
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, getDependencies) => {
  const { transform } = await getTransformOptions(entries, options, getDependencies);
  // Phones run a file when something in it is first used, and most of them never in a start. Browsers load by pieces.
  return { transform: { ...transform, inlineRequires: options.platform !== 'web' } };
};
module.exports = config;
