import { View } from 'react-native';

import { NavBar } from '../../../components/bars/NavBar';
import { NoDataView } from '../../../components/states/NoDataView';
import { defineScreen } from '../../screen/defineScreen';

/** Stands in for a screen that is still to come. */
export const PendingScreen = defineScreen({
  model: () => ({}),
  view: () => (
    <View style={{ flex: 1, backgroundColor: '#FFFFFF' }}>
      <NavBar title="" />
      <NoDataView text="敬请期待" />
    </View>
  ),
});
