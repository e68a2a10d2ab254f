import '@expo/metro-runtime';
import { AppRegistry, Platform } from 'react-native';

import { App } from './src/core/shell/App';

/** The name that the phone's own side starts. */
const rootName = 'newBrantis';

AppRegistry.registerComponent(rootName, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(rootName, { rootTag: document.getElementById('root') });
}
