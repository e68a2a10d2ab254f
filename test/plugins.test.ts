import config from '../app.config';
import { stayLight } from '../plugins/lightTheme';
import { querySchemes } from '../plugins/queriedApps';
import { startRoot } from '../plugins/rootName';
import { appSchemes } from '../src/platform/openUrl/addresses';

test.each([
  ['  override fun getMainComponentName(): String = "main"', '  override fun getMainComponentName(): String = "newBrantis"'],
  [
    '    factory.startReactNative(\n      withModuleName: "main",',
    '    factory.startReactNative(\n      withModuleName: "newBrantis",',
  ],
])('the generated project starts the app by its name', (source, changed) => {
  expect(startRoot(source, 'newBrantis')).toBe(changed);
  expect(startRoot(changed, 'newBrantis')).toBe(changed);
});

test('a project that is laid out in another way is not passed over in silence', () => {
  expect(() => startRoot('val root = "main"', 'newBrantis')).toThrow();
  expect(() => stayLight('class MainApplication')).toThrow();
});

test('schemes are declared once, beside those that are there', () => {
  const https = { action: [], data: [{ $: { 'android:scheme': 'https' } }] };
  const manifest = { $: { 'xmlns:android': '' }, queries: [{ intent: [https] }] };
  querySchemes(manifest, ['weixin', 'alipays']);
  querySchemes(manifest, ['weixin', 'alipays']);
  const schemes = manifest.queries[0]!.intent.map(({ data }) => data[0]!.$['android:scheme']);
  expect(schemes).toEqual(['https', 'weixin', 'alipays']);
});

test('phones are told of every app that this one opens', () => {
  expect(config.ios?.infoPlist?.LSApplicationQueriesSchemes).toEqual(expect.arrayContaining(appSchemes));
});
