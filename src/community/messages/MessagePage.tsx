import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { PagedList, type PagedListProps } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';

type Props<Row> = Pick<PagedListProps<Row>, 'pager' | 'renderRow'> & { title: string; emptyText?: string };

function View<Row>({ title, emptyText = '暂无消息哦！', ...list }: Props<Row>) {
  return (
    <Page title={title}>
      <PagedList
        {...list}
        gap={room.m}
        contentContainerStyle={styles.list}
        empty={<NoDataView image={pictures.messEmpty} text={emptyText} />}
      />
    </Page>
  );
}

/** What all lists of messages look like. */
export const MessagePage = observer(View) as typeof View;

const styles = StyleSheet.create({
  list: { padding: room.m },
});
