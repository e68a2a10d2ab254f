import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../../components/bars/NavBar';
import { color } from '../../../components/kit/theme';
import { NoDataView } from '../../../components/states/NoDataView';
import { defineScreen } from '../../screen/defineScreen';

/** Stands in for a screen that is still to come. As a tab it has nowhere to go back to. */
export const PendingScreen = defineScreen({
  model: ({ navigator }) => ({ isTab: navigator.getCurrentRoutes().at(-1)?.id === 'mainPage' }),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title="" leftElment={model.isTab ? null : undefined} />
      <NoDataView text="敬请期待" />
    </View>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.card } });
