/*
 * Writes the root component's name into the generated Android activity and iOS app delegate, with
 * one function for both.
 */
import { withAppDelegate, withMainActivity, type ConfigPlugin } from 'expo/config-plugins';

/** Makes the phone's own side start the component of this name. */
export function startRoot(source: string, name: string): string {
  // Each pattern is meant for one platform's source and changes nothing where it finds no match,
  // so both can run on either.
  const renamed = source
    .replace(/(getMainComponentName\(\): String = )"[^"]*"/, `$1"${name}"`)
    .replace(/(withModuleName: )"[^"]*"/, `$1"${name}"`);
  // Looks for the name, not for a change, so a source that already has it passes.
  if (!renamed.includes(`"${name}"`)) throw new Error('The generated project names its root component elsewhere now.');
  return renamed;
}

const withRootName: ConfigPlugin<string> = (config, name) =>
  withAppDelegate(
    withMainActivity(config, (project) => {
      project.modResults.contents = startRoot(project.modResults.contents, name);
      return project;
    }),
    (project) => {
      project.modResults.contents = startRoot(project.modResults.contents, name);
      return project;
    },
  );

export default withRootName;
