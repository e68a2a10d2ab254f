/*
 * Declares in the Android manifest a VIEW intent for each given URL scheme that is not there yet,
 * so a second run with the same schemes adds nothing.
 */
import { withAndroidManifest, type AndroidConfig, type ConfigPlugin } from 'expo/config-plugins';

type Manifest = AndroidConfig.Manifest.AndroidManifest['manifest'];

export function querySchemes(manifest: Manifest, schemes: readonly string[]): void {
  const [first = {}] = manifest.queries ?? [];
  // Searched as JSON text below. The closing quote in the pattern matters: without it, a declared
  // 'shops' would hide a missing 'shop'.
  const known = JSON.stringify(first.intent ?? []);
  const added = schemes
    .filter((scheme) => !known.includes(`"android:scheme":"${scheme}"`))
    .map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
  // New intents join the first queries element; its other entries and any further elements are
  // kept.
  manifest.queries = [{ ...first, intent: [...(first.intent ?? []), ...added] }, ...(manifest.queries ?? []).slice(1)];
}

/** Android answers whether an app is there only for the schemes that were declared. */
const withQueriedApps: ConfigPlugin<readonly string[]> = (config, schemes) =>
  withAndroidManifest(config, (project) => {
    querySchemes(project.modResults.manifest, schemes);
    return project;
  });

export default withQueriedApps;
