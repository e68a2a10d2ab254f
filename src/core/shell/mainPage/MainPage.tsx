import { View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Touch } from '../../../components/base/Touch';
import { defineScreen } from '../../screen/defineScreen';

export const MainPage = defineScreen({
  model: ({ navigator }) => ({ open: () => navigator.push('myHelp', {}) }),
  view: ({ model }) => (
    <View>
      <Touch onPress={model.open}>
        <AppText>首页</AppText>
      </Touch>
    </View>
  ),
});
