import { ScrollView, StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { asRecord } from '../../core/util/read';
import { readParcel } from '../shared/parcel';
import { ParcelCards } from './ParcelCards';

/** The parcel of the order that the opener hands over. */
export const LogisticsScreen = defineScreen({
  params: { data: asRecord },
  model: (_, { data }) => ({ parcel: readParcel(data) }),
  view: ({ model }) => (
    <View style={styles.screen}>
      <NavBar title="物流详情" />
      <ScrollView contentContainerStyle={styles.page}>
        <ParcelCards parcel={model.parcel} />
      </ScrollView>
    </View>
  ),
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.page },
  page: { flexGrow: 1, padding: 10, gap: 10 },
});
