/**
 * Which module goes into which script of the browser. Expo's own splitting puts whatever two parts share
 * into the first script, so every new screen would slow the start. Here they are:
 * - the start: what the app needs to draw its frame
 * - the early ones, in their order: all that they need, and those before them do not have
 * - one a part, for what only this part needs
 * - one that the parts share, fetched with the first part that needs it
 * The next Expo changes the inner modules used here, and splits by itself: see its `experiments.chunking` then.
 */
const serializer = require('@expo/metro-config/build/serializer/serializeChunks');
const { precomputeChunkFilenames } = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const { default: getAssets } = require('@expo/metro-config/build/transform-worker/getAssets');

/** A script that may need others beside it: its address is then a list, which loadScripts.ts takes apart. */
class Script extends serializer.Chunk {
  needs = new Set();

  getAsyncChunkTargets(scriptOf) {
    const targets = super.getAsyncChunkTargets(scriptOf);
    for (const target of [...targets]) target.needs.forEach((needed) => targets.add(needed));
    return targets;
  }

  getComputedPathsForAsyncDependencies(scriptOf, names) {
    const addresses = super.getComputedPathsForAsyncDependencies(scriptOf, names) ?? {};
    for (const path of Object.keys(addresses)) {
      const script = scriptOf.get(path);
      addresses[path] = [...script.needs, script].map((one) => `/${names.get(one)}`).join(' ');
    }
    return addresses;
  }
}

/** All modules that run with this one, and the paths that they import() later. */
function follow(module, graph) {
  const modules = new Set([module]);
  const later = new Set();
  for (const { dependencies } of modules) {
    for (const { absolutePath, data } of dependencies.values()) {
      const next = graph.dependencies.get(absolutePath);
      if (!next) continue;
      if (data.data.asyncType) later.add(next);
      else modules.add(next);
    }
  }
  return { modules, later };
}

function split(early, entryFile, preModules, graph, options) {
  const entry = graph.dependencies.get(entryFile);
  const start = new Script(entryFile, [entry], graph, options, false, false, true);
  const first = follow(entry, graph);
  start.deps = first.modules;
  start.preModules = new Set(preModules);

  const users = new Map();
  const scripts = new Map();
  const later = new Set(first.later);
  for (const target of later) {
    if (start.deps.has(target)) continue;
    const script = new Script(target.path, [target], graph, options, true);
    script.deps = new Set();
    scripts.set(target, script);
    const found = follow(target, graph);
    found.later.forEach((next) => later.add(next));
    for (const module of found.modules) {
      if (!start.deps.has(module)) users.set(module, [...(users.get(module) ?? []), script]);
    }
  }

  const shared = new Script('/shared.js', [], graph, options, true);
  const earlyScripts = early.map((path) => [...scripts.values()].find(({ name }) => name === path));
  for (const [module, itsUsers] of users) {
    const first = earlyScripts.find((script) => itsUsers.includes(script));
    const place = first ?? (itsUsers.length === 1 ? itsUsers[0] : shared);
    place.deps.add(module);
    for (const user of itsUsers) if (user !== place) user.needs.add(place);
  }
  const all = [start, ...scripts.values(), ...(shared.deps.size > 0 ? [shared] : [])];
  const scriptOf = new Map(all.flatMap((script) => [...script.deps].map((module) => [module.path, script])));
  for (const [target, script] of scripts) scriptOf.set(target.path, script);
  return { all, scriptOf };
}

/** Has the browser's scripts split this way; `early` are the modules that the start goes on with. */
exports.splitScripts = function splitScripts(early) {
  const expoSplit = serializer.graphToSerialAssetsAsync;
  serializer.graphToSerialAssetsAsync = async (config, settings, entryFile, preModules, graph, options) => {
    if (graph.transformOptions.platform !== 'web' || !settings.splitChunks) {
      return expoSplit(config, settings, entryFile, preModules, graph, options);
    }
    const { all, scriptOf } = split(early, entryFile, preModules, graph, options);
    const names = precomputeChunkFilenames({
      chunks: new Set(all),
      chunksByPath: scriptOf,
      serializerConfig: config.serializer,
      recomputeChunkNames: true,
    });
    const artifacts = all.map((script) => script.serializeToAssetsAsync(config.serializer, scriptOf, names, settings));
    const assets = getAssets(graph.dependencies, {
      processModuleFilter: options.processModuleFilter,
      assetPlugins: config.transformer.assetPlugins,
      platform: 'web',
      projectRoot: options.projectRoot,
      publicPath: '/assets?export_path=/assets',
      isHosted: true,
    });
    return { artifacts: (await Promise.all(artifacts)).flat(), assets: await assets };
  };
};
