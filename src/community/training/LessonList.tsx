import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { useNavigator } from '../../core/screen/contexts';
import type { Pager } from '../../core/screen/Pager';
import type { Lesson } from './lesson';

type Props = { title: string; lessons: Pager<Lesson>; header?: ReactElement };

/** Articles to learn from, with what stands above them. */
export const LessonList = observer(function LessonList({ title, lessons, header }: Props) {
  return (
    <Page title={title}>
      <PagedList
        pager={lessons}
        gap={room.m}
        header={header}
        contentContainerStyle={styles.list}
        renderRow={(lesson) => <TrainingArticleItem lesson={lesson} />}
      />
    </Page>
  );
});

function TrainingArticleItem({ lesson }: { lesson: Lesson }) {
  const navigator = useNavigator();
  const { aid, title, picture, date } = lesson;
  return (
    <Card bare style={styles.row} onPress={() => navigator.push('trainingDetail', { aid })}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.words}>
        <AppText size="body" bold numberOfLines={2}>
          {title}
        </AppText>
        <AppText size="note" tone="hint">
          {date}
        </AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { padding: room.m },
  row: { padding: room.m, flexDirection: 'row', gap: room.m },
  picture: { width: 111, height: 84, borderRadius: corner.inner },
  words: { flex: 1, justifyContent: 'space-between' },
});
