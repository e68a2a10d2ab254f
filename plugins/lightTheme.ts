import { withAndroidStyles, withMainApplication, type ConfigPlugin } from 'expo/config-plugins';

const start = '    super.onCreate()\n';
const nightMode = 'androidx.appcompat.app.AppCompatDelegate';

/** Tells Android that the app is light, before it chooses the colours of its own buttons and the strip behind them. */
export function stayLight(source: string): string {
  if (source.includes(nightMode)) return source;
  if (!source.includes(start)) throw new Error('The generated project starts elsewhere now.');
  return source.replace(start, `${start}    ${nightMode}.setDefaultNightMode(${nightMode}.MODE_NIGHT_NO)\n`);
}

/** Keeps the app light on phones set to dark, whose own theme would turn texts white on white. */
const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(
    withMainApplication(config, (project) => {
      project.modResults.contents = stayLight(project.modResults.contents);
      return project;
    }),
    (project) => {
      const theme = project.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
      if (!theme) throw new Error('The generated project names its theme elsewhere now.');
      theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
      return project;
    },
  );

export default withLightTheme;
