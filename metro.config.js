const { getDefaultConfig } = require('expo/metro-config');

const settings = require('./scripts/settings.cjs');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.cacheVersion = settings;
module.exports = config;
