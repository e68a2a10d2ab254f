import { StyleSheet, View } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { Icon } from '../../components/base/Icon';
import { FilterTabs } from '../../components/filters/FilterTabs';
import { MenuLayer } from '../../components/filters/MenuLayer';
import { color, type } from '../../components/kit/theme';
import { anyPriceStars, priceStarTitles } from '../../components/stay/priceStars';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { bangkok, cityParam } from '../../hotel/shared/search/hotelCity';
import { HotelResults } from '../../hotel/shared/search/HotelResults';
import { FromPrice, HotelRow } from '../../hotel/shared/search/HotelRow';
import { ListBar } from '../../hotel/shared/search/ListBar';
import { PriceMenu, SortMenu, type Sort } from '../../hotel/shared/search/searchMenus';
import { StaySheet } from '../../hotel/shared/stay/StaySheet';
import { stayParam } from '../../hotel/shared/stay/stayParams';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';
import { OverseasListModel } from './OverseasListModel';

const sorts: readonly Sort[] = [
  { code: 'Default', name: '默认排序' },
  { code: 'StarRankDesc', name: '星级倒序' },
  { code: 'RateAsc', name: '价格升序' },
  { code: 'RateDesc', name: '价格倒序' },
  { code: 'DistanceAsc', name: '距离升序' },
];

export const OverseasListScreen = defineScreen({
  params: {
    address: (value: unknown) => cityParam(value, bangkok),
    startDate: param.text(),
    endDate: param.text(),
    lowRate: param.number(anyPriceStars.lowRate),
    highRate: param.number(anyPriceStars.highRate),
    starRate: param.text(),
  },
  model: (context, { address, startDate, endDate, ...priceStars }) =>
    new OverseasListModel(context, { address, stay: stayParam(startDate, endDate, bookableDays.abroad.usual()), priceStars }),
  view: ({ model }) => {
    const { search } = model;
    const { filters, keyword } = search;
    const { price, stars } = priceStarTitles(filters.chosen);
    return (
      <View style={styles.page}>
        <ListBar search={search} onCity={model.chooseCity}>
          <Icon name="search" size={16} tone="hint" />
          <AppInput
            key={keyword}
            defaultValue={keyword}
            placeholder="地点/品牌/酒店"
            returnKeyType="search"
            style={[type.note, styles.keyword]}
            onSubmitEditing={({ nativeEvent }) => search.find({ keyword: nativeEvent.text.trim() })}
          />
        </ListBar>
        <FilterTabs
          filters={filters}
          tabs={[
            { menu: 'sort', title: '排序', chosen: filters.chosen.sort !== 'Default' },
            { menu: 'price', title: '价格星级', chosen: price !== undefined || stars.length > 0 },
          ]}
        />
        <MenuLayer
          filters={filters}
          menus={{ sort: () => <SortMenu filters={filters} options={sorts} />, price: () => <PriceMenu filters={filters} /> }}
        >
          <HotelResults
            search={search}
            renderRow={({ price: lowest, ...hotel }) => (
              <HotelRow {...hotel} price={<FromPrice amount={lowest} />} onPress={() => model.open(hotel.hotelId)} />
            )}
          />
        </MenuLayer>
        <StaySheet days={search.days} />
      </View>
    );
  },
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page }, keyword: { flex: 1, height: '100%' } });
