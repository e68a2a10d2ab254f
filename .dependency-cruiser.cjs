/**
 * Which folder may import which: shell -> part -> components -> core -> platform.
 */
const part = '^src/(?!(?:shell|core|components|platform|resource)/)([^/]+)/';
const test = '[.]test[.]tsx?$';

module.exports = {
  forbidden: [
    {
      name: 'platform-stands-alone',
      comment: 'platform/ is the lowest layer: it imports nothing of the app but itself.',
      severity: 'error',
      from: { path: '^src/platform/', pathNot: test },
      to: { path: '^(src|operator|test)/', pathNot: '^src/platform/' },
    },
    {
      name: 'core-below-views-and-parts',
      comment: 'core/ may use platform/ and pictures. What needs more belongs to shell/ or to a part.',
      severity: 'error',
      from: { path: '^src/core/', pathNot: test },
      to: { path: '^src/', pathNot: '^src/(core|platform|resource)/' },
    },
    {
      name: 'shell-is-the-top',
      comment: 'Nothing below the shell knows it. Use a route id, an event or a service.',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/shell/', test] },
      to: { path: '^src/shell/' },
    },
    {
      name: 'components-know-no-part',
      comment: 'What every part may use cannot stand on one of them.',
      severity: 'error',
      from: { path: '^src/components/', pathNot: test },
      to: { path: part },
    },
    {
      name: 'parts-meet-in-shared',
      comment: 'Reach another part by route id or event, or through its shared/ folder.',
      severity: 'error',
      from: { path: part, pathNot: test },
      to: { path: part, pathNot: ['^src/$1/', '^src/[^/]+/shared/'] },
    },
    {
      name: 'app-without-its-tools',
      comment: 'The app knows neither the stand-in server nor the tests.',
      severity: 'error',
      from: { path: '^(src/|index[.]ts)', pathNot: test },
      to: { path: ['^(operator|test|e2e|scripts)/', test] },
    },
    {
      name: 'stand-in-runs-in-node',
      comment: 'The stand-in server runs without React Native, so it takes only paths and plain functions of the app.',
      severity: 'error',
      from: { path: '^operator/', pathNot: test },
      to: { path: '^src/', pathNot: '^src/core/(api/\\w+Paths|util/)' },
    },
    {
      name: 'no-cycles',
      comment: 'Modules that load each other find undefined imports. Types alone do no harm.',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'no-unused-files',
      comment: 'Told only, as shared parts come before the screens that use them.',
      severity: 'info',
      from: { path: ['^index[.]ts$', '[.]web[.]tsx?$'] },
      to: { path: '^src/.*[.]tsx?$', pathNot: [test, '[.]web[.]tsx?$', '[.]d[.]ts$'], reachable: false },
    },
    {
      name: 'nothing-unresolved',
      severity: 'error',
      from: {},
      to: { couldNotResolve: true },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: 'node_modules|[.]png$|[.]gif$' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default'],
      extensions: ['.ts', '.tsx', '.js', '.json'],
    },
  },
};
