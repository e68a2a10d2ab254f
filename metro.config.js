const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A screen's code runs when the screen is first opened, so no module may do work when it is loaded.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
