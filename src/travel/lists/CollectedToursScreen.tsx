/*
 * Lists the tours that a member has collected. The pager itself is the screen's model, since there
 * is nothing to keep besides the rows. Each row goes through the common tour reader first, and
 * then its badge and place are replaced by the fields that this list uses, so the common tour card
 * can draw it.
 */
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';
import { NewBaseUrl } from '../../core/api/hosts';
import { LineCollectListUrl } from '../../core/api/tourPaths';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { TourCard } from '../shared/TourCard';
import { readTour, type TourItem } from '../shared/tourItem';

/** These rows have a brand for a badge, and name the destination twice. */
const readCollected = (row: Json): TourItem => ({
  ...readTour(row),
  badge: asText(row.brandName),
  from: asText(row.destName),
});

export const CollectedToursScreen = defineScreen({
  model: (context) =>
    new Pager(context, {
      // The page number travels in the body of the request, not in the address.
      ask: (api, page) => api.post(NewBaseUrl + LineCollectListUrl, { page }),
      end: pageEnd.empty,
      // The replacing fields come after the spread in readCollected; the other way round the
      // common reader's values would win.
      rows: ({ data }) => asRecords(asRecord(data).item).map(readCollected),
      keyOf: ({ id }) => id,
      member: true,
      renews: true,
    }),
  view: ({ model }) => (
    <Page title="线路收藏">
      <PagedList
        pager={model}
        gap={room.m}
        contentContainerStyle={styles.list}
        renderRow={(tour) => <Collected tour={tour} />}
        empty={<NoDataView text="暂无数据" />}
      />
    </Page>
  ),
});

/**
 * A component of its own because useNavigator is a hook, and renderRow is a plain callback in
 * which hooks must not be called.
 */
function Collected({ tour }: { tour: TourItem }) {
  const navigator = useNavigator();
  return <TourCard tour={tour} onPress={() => navigator.push('lineDetail', { id: tour.id })} />;
}

const styles = StyleSheet.create({ list: { padding: room.m } });
