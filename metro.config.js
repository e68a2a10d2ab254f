const { getDefaultConfig } = require('expo/metro-config');

const { splitScripts } = require('./scripts/bundler/splitScripts');

const config = getDefaultConfig(__dirname);

// A screen's code runs when the screen is first opened, so no module may do work when it is loaded.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

splitScripts(require.resolve('./src/mall/home/routes.ts'));

module.exports = config;
