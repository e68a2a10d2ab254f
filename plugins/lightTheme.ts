import { withAndroidStyles, type ConfigPlugin } from 'expo/config-plugins';

/** Keeps the app light on phones set to dark, whose own theme would turn texts white on white. */
const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (project) => {
    const theme = project.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The generated project names its theme elsewhere now.');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return project;
  });

export default withLightTheme;
