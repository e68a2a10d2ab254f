/*
 * Opens as a page of its own and shows the parcel read from the order record in `data`.
 * `readParcel` makes a `Parcel` of that record, and the view hands it to `ParcelCards` inside a
 * scroll area.
 */
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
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
      <Scroll contentContainerStyle={styles.page}>
        <ParcelCards parcel={model.parcel} />
      </Scroll>
    </Page>
  ),
});

/**
 * `flexGrow` makes short content at least as high as the scroll area, while longer content still
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: room.m, gap: room.m },
});
