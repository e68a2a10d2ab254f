import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';
import { useNavigator } from '../../core/screen/contexts';
import type { Pager } from '../../core/screen/Pager';
import type { TourItem } from './tourItem';
import { WideTourCard } from './WideTourCard';

export const WideTourList = observer(function WideTourList({ pager }: { pager: Pager<TourItem> }) {
  const navigator = useNavigator();
  return (
    <PagedList
      pager={pager}
      gap={room.m}
      contentContainerStyle={styles.list}
      renderRow={(tour) => <WideTourCard tour={tour} onPress={() => navigator.push('lineDetail', { id: tour.id })} />}
      empty={<NoDataView text="暂无数据" />}
    />
  );
});

const styles = StyleSheet.create({ list: { padding: room.m } });
