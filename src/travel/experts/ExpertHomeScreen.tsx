import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Tag, Tags } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { MemberPrice } from '../shared/MemberPrice';
import { ExpertHeader } from '../shared/ExpertHeader';
import type { ExpertTour } from './expertHome';
import { ExpertHomeModel } from './ExpertHomeModel';

export const ExpertHomeScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) => new ExpertHomeModel(context, id),
  view: ({ model }) => (
    <Page title="达人线路">
      <PagedList
        pager={model.tours}
        gap={room.m}
        contentContainerStyle={styles.list}
        header={
          <>
            <ExpertHeader profile={model.profile} />
            <View style={styles.head}>
              <AppText size="title" accessibilityRole="header">
                近期线路
              </AppText>
              <AppText size="note" tone="hint">
                旅行一场,会玩很重要
              </AppText>
            </View>
          </>
        }
        renderRow={(tour) => <ExpertTourCard tour={tour} onPress={() => model.openTour(tour.id)} />}
      />
    </Page>
  ),
});

function ExpertTourCard({ tour, onPress }: { tour: ExpertTour; onPress: () => void }) {
  return (
    <Card style={styles.card} onPress={onPress}>
      <Picture source={tour.picture} style={styles.picture} />
      <View style={styles.words}>
        <AppText size="body" bold numberOfLines={2}>
          {tour.name}
        </AppText>
        <Tags>
          <Tag look="grey">{tour.from}</Tag>
          <Tag look="grey">{tour.style}</Tag>
        </Tags>
        <View style={styles.price}>
          <MemberPrice amount={tour.price} />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: room.m },
  head: { paddingHorizontal: room.l, paddingTop: room.l },
  card: { padding: room.m, marginBottom: 0, flexDirection: 'row', gap: room.m },
  picture: { width: 112, height: 112, borderRadius: corner.inner },
  words: { flex: 1, gap: room.s },
  price: { marginTop: 'auto' },
});
