import '@expo/metro-runtime';
import { AppRegistry, Platform } from 'react-native';

import { App } from './src/core/shell/App';
import { fetchAhead } from './src/core/shell/fetchAhead';

/** The name that the phone's own side starts. */
const rootName = 'newBrantis';

AppRegistry.registerComponent(rootName, () => App);

if (Platform.OS === 'web') {
  fetchAhead();
  AppRegistry.runApplication(rootName, { rootTag: document.getElementById('root') });
}
