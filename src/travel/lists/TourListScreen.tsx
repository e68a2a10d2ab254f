import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Chips } from '../../components/forms/Chips';
import { color, room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { TourSearchBar } from '../shared/TourSearchBar';
import { WideTourList } from '../shared/WideTourList';
import { TourListModel, type PriceOrder } from './TourListModel';

export const TourListScreen = defineScreen({
  params: {
    type: param.number(),
    url: param.text(),
    searchType: param.number(),
    city: param.text(),
    keyword: param.text(),
    isLeaveCity: param.flag(),
    kw: param.text(),
  },
  model: (context, params) => new TourListModel(context, params),
  view: ({ model }) => (
    <View style={styles.page}>
      <TourSearchBar
        city={model.city}
        keyword={model.params.keyword}
        hint="目的地/主题/关键词"
        onCity={model.chooseCity}
        onKeyword={model.chooseDestination}
      />
      <PriceOrders model={model} />
      <WideTourList pager={model.tours} />
    </View>
  ),
});

const orders: { value: PriceOrder; name: string }[] = [
  { value: 'asc', name: '低到高' },
  { value: 'desc', name: '高到低' },
];

const PriceOrders = observer(function PriceOrders({ model }: { model: TourListModel }) {
  return (
    <View style={styles.orders}>
      <AppText size="note" tone="soft">
        价格：
      </AppText>
      <Chips options={orders} isChosen={(order) => order === model.order} onPress={model.sort} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  orders: {
    paddingHorizontal: room.m,
    paddingVertical: room.s,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: color.card,
  },
});
