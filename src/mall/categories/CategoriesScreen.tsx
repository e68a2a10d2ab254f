import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { tileGap } from '../../components/goods/GoodsTile';
import { color, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { SearchBox } from '../../components/search/SearchBox';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { GoodsCard } from '../shared/GoodsCard';
import { CategoriesModel } from './CategoriesModel';
import { CategoryStrip } from './CategoryStrip';
import { FilterBar } from './FilterBar';

export const CategoriesScreen = defineScreen({
  model: (context) => new CategoriesModel(context),
  view: ({ model }) => {
    const { state, refusal } = model.categories;
    return (
      <Page bar={<NavBar title="商品分类" leftElment={null} lineColor={color.clear} />}>
        {state === 'ready' ? <Goods model={model} /> : null}
        {state === 'failed' ? <FailedView refusal={refusal} onRetry={model.load} /> : null}
        <LoadingView isShow={state === 'loading'} />
      </Page>
    );
  },
});

const Goods = observer(function Goods({ model }: { model: CategoriesModel }) {
  const { goods } = model;
  return (
    <>
      <SearchBox placeholder="商品搜索" value={model.keyword} onChangeText={model.type} style={styles.search} />
      <CategoryStrip model={model} />
      <FilterBar model={model} />
      <PagedList
        pager={goods}
        columns={2}
        gap={tileGap}
        renderRow={(one) => <GoodsCard goods={one} onOpen={model.open} />}
        contentContainerStyle={goods.rows.length > 0 && styles.grid}
      />
    </>
  );
});

const styles = StyleSheet.create({
  search: { paddingHorizontal: 12, paddingBottom: 6, backgroundColor: color.card },
  grid: { padding: room.m },
});
