import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { asRecord } from '../../core/util/read';
import { readParcel } from '../shared/parcel';
import { ParcelCards } from './ParcelCards';

/** The parcel of the order that the opener hands over. */
export const LogisticsScreen = defineScreen({
  params: { data: asRecord },
  model: (_, { data }) => ({ parcel: readParcel(data) }),
  view: ({ model }) => (
    <Page title="物流详情">
      <ScrollView contentContainerStyle={styles.page}>
        <ParcelCards parcel={model.parcel} />
      </ScrollView>
    </Page>
  ),
});

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: room.m, gap: room.m },
});
