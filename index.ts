import '@expo/metro-runtime';
import { AppRegistry, InteractionManager, Platform } from 'react-native';

import { App } from './src/shell/App';
import { fetchAhead } from './src/shell/fetchAhead';
import { limitPictureMemory } from './src/platform/pictureMemory/pictureMemory';

/** The name that the phone's own side starts. */
const rootName = 'newBrantis';

AppRegistry.registerComponent(rootName, () => App);
limitPictureMemory();

if (Platform.OS === 'web') {
  // Lists draw further rows, and ask for more, in the browser's idle time. A busy one has none: they get slices of time.
  InteractionManager.setDeadline(16);
  // The first drawing needs the processor for itself.
  setTimeout(fetchAhead, 70);
  AppRegistry.runApplication(rootName, { rootTag: document.getElementById('root') });
}
