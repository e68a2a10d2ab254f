import '@expo/metro-runtime';
import { AppRegistry, Text, View } from 'react-native';

/** The least that React Native draws: what the app's start is measured against. */
function EmptyPage() {
  return (
    <View>
      <Text role="heading">Empty</Text>
    </View>
  );
}

AppRegistry.registerComponent('empty', () => EmptyPage);
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
