const { getDefaultConfig } = require('expo/metro-config');

const { splitScripts } = require('./scripts/bundler/splitScripts');

const config = getDefaultConfig(__dirname);

// A screen's code runs when the screen is first opened, so no module may do work when it is loaded.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// React Native's animated views bring both kinds of lists into the browser's first script. None is used.
const animatedList = /^\.\/components\/Animated(Flat|Section)List$/;
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && animatedList.test(name)) return { type: 'empty' };
  return (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

// The frame's own views come first: they must be there even if the home cannot be fetched.
splitScripts(['./src/shell/laterViews.ts', './src/mall/home/routes.ts'].map(require.resolve));

module.exports = config;
