import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { pictures } from '../../components/kit/pictures';
import { color, room } from '../../components/kit/theme';
import { PagedList, type PagedListProps } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';

type Props<Row> = Pick<PagedListProps<Row>, 'pager' | 'renderRow'> & { title: string; emptyText?: string };

/** What all lists of messages look like. */
export function MessagePage<Row>({ title, emptyText = '暂无消息哦！', ...list }: Props<Row>) {
  return (
    <View style={styles.page}>
      <NavBar title={title} />
      <PagedList
        {...list}
        gap={room.m}
        contentContainerStyle={styles.list}
        empty={<NoDataView image={pictures.messEmpty} text={emptyText} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  list: { padding: room.m },
});
