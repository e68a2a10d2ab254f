import { View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Touch } from '../../../components/base/Touch';
import { defineScreen } from '../../screen/defineScreen';

export const SplashScreen = defineScreen({
  model: ({ navigator }) => ({ leave: () => navigator.push('mainPage', {}) }),
  view: ({ model }) => (
    <View>
      <Touch onPress={model.leave}>
        <AppText>跳过</AppText>
      </Touch>
    </View>
  ),
});
