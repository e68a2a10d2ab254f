/*
 * Stacks the search panel over the results of the last search. The model decides what is there: at
 * first the panel alone, after a search the results alone, and both once the title is tapped for a
 * new search. Cancelling then uncovers the earlier results.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { BackButton } from '../../components/bars/BarFrame';
import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { outOfSight } from '../../components/kit/outOfSight';
import { color, room, type } from '../../components/kit/theme';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { GoodsGrid } from '../shared/GoodsGrid';
import { GoodsSearchBar } from './GoodsSearchBar';
import { GoodsSearchPanel } from './GoodsSearchPanel';
import { SearchResultsModel } from './SearchResultsModel';

export const ShopSearchResultScreen = defineScreen({
  params: { channelId: param.text() },
  model: (context, { channelId }) => new SearchResultsModel(context, channelId),
  // Before the first search `keyword` is empty and the panel is open, so the results aren't
  // mounted. Later they stay mounted beneath the panel, so closing it needn't build the grid anew.
  view: ({ model }) => (
    <View style={styles.page}>
      {model.keyword || !model.panel ? <Results model={model} /> : null}
      {model.panel ? (
        <View style={fill}>
          <GoodsSearchPanel model={model.panel} onCancel={model.closePanel} />
        </View>
      ) : null}
    </View>
  ),
});

/**
 * While the panel covers them, outOfSight is told so, because these views still exist. The spacer
 * waits for the first row, so it doesn't push down the notice for an empty result.
 */
const Results = observer(function Results({ model }: { model: SearchResultsModel }) {
  return (
    <View style={styles.page} {...outOfSight(model.panel !== undefined)}>
      <GoodsSearchBar
        before={
          <View style={styles.back}>
            <BackButton />
          </View>
        }
      >
        <Scroll horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.title}>
          <Touch accessibilityRole="search" style={styles.tap} onPress={model.openPanel}>
            <AppText numberOfLines={1} style={styles.keyword}>
              {model.keyword}
            </AppText>
          </Touch>
        </Scroll>
      </GoodsSearchBar>
      <GoodsGrid
        pager={model.goods}
        header={model.goods.rows.length > 0 ? <View style={styles.spacer} /> : null}
        empty={
          <View style={styles.empty}>
            <NoDataView text={`很抱歉，没有找到“${model.keyword}”相关商品`} />
          </View>
        }
      />
    </View>
  );
});

/**
 * `flexGrow` stretches the content of the sideways scroll to the full field, so with a short
 * keyword the empty space beside it still opens the panel. A long one can be scrolled.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  /** Where the arrow of every other page is. */
  back: { marginLeft: -room.m },
  title: { flexGrow: 1 },
  tap: { flex: 1, height: 36, justifyContent: 'center' },
  keyword: { ...type.body, color: color.text },
  spacer: { height: room.xs },
  empty: { marginTop: 100, alignItems: 'center' },
});
