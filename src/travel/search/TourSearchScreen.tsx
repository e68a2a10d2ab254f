import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Tip } from '../../components/cards/Tip';
import { color, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { BoldUnderlineScrollTabBar } from '../../components/tabs/tabBars';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { NoTours } from '../shared/NoTours';
import { TourCard } from '../shared/TourCard';
import { TourSearchBar } from '../shared/TourSearchBar';
import { TourSearchModel, type TourBlock, type TourNotice } from './TourSearchModel';

export const TourSearchScreen = defineScreen({
  params: {
    leaveCity: param.text(),
    keyword: param.text(),
    areaId: asId,
    level: asId,
    attributeId: asId,
    attriubteName: param.text(),
  },
  model: (context, wishes) => new TourSearchModel(context, wishes),
  view: ({ model }) => (
    <View style={styles.page}>
      <TourSearchBar
        city={model.city}
        keyword={model.wishes.keyword}
        hint="目的地／关键词"
        onCity={model.chooseCity}
        onKeyword={model.chooseDestination}
      />
      {model.tabs.length > 0 ? (
        <BoldUnderlineScrollTabBar
          tabs={model.tabs.map(({ name }) => name)}
          tabNames={model.tabs}
          tabNamesNum={model.tabs.length}
          activeTab={model.activeTab}
          goToPage={model.chooseTab}
        />
      ) : model.tours.state === 'loading' ? (
        <View style={styles.tabs} />
      ) : null}
      <PagedList
        pager={model.tours}
        gap={room.m}
        contentContainerStyle={styles.list}
        header={
          model.notice.value?.isShown && model.tours.rows.length > 0 ? (
            <View style={styles.notice}>
              <Notice notice={model.notice.value} onPress={model.openNotice} />
            </View>
          ) : null
        }
        renderRow={(tour) => (
          <View style={styles.row}>
            <TourCard tour={tour} onPress={() => model.openTour(tour.id)} />
          </View>
        )}
        empty={<NoTours />}
        after={<Blocks model={model} />}
      />
    </View>
  ),
});

/** What members have waiting for them. */
function Notice({ notice, onPress }: { notice: TourNotice; onPress: () => void }) {
  return (
    <Tip icon="volume-2" onPress={onPress}>
      {notice.text}
      <AppText size="note" tone="accentText" bold>
        {' 去兑换'}
      </AppText>
    </Tip>
  );
}

const Blocks = observer(function Blocks({ model }: { model: TourSearchModel }) {
  return model.blocks.map((block) => <Block key={block.title} block={block} onOpen={model.openTour} />);
});

function Block({ block, onOpen }: { block: TourBlock; onOpen: TourSearchModel['openTour'] }) {
  return (
    <View style={styles.block}>
      <AppText size="title" accessibilityRole="header">
        {block.title}
      </AppText>
      {block.tours.map((tour) => (
        <TourCard key={tour.id} tour={tour} onPress={() => onOpen(tour.id)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  tabs: { height: 40, backgroundColor: color.card },
  list: { paddingVertical: room.m },
  // The list's gap follows it already.
  notice: { marginBottom: -room.m },
  row: { marginHorizontal: room.m },
  block: { margin: room.m, gap: room.m },
});
