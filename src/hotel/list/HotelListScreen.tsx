import { StyleSheet, View } from 'react-native';

import { FilterTabs } from '../../components/filters/FilterTabs';
import { MenuLayer } from '../../components/filters/MenuLayer';
import { color } from '../../components/kit/theme';
import { anyPriceStars } from '../../components/stay/priceStars';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { cityParam } from '../shared/search/hotelCity';
import { placeOf } from '../shared/search/hotelItem';
import { FromPrice, HotelRow } from '../shared/search/HotelRow';
import { MappedResults } from '../shared/search/HotelResults';
import { KeywordBox, ListBar } from '../shared/search/ListBar';
import { PlaceMenu, PriceMenu, SortMenu } from '../shared/search/searchMenus';
import { StaySheet } from '../shared/stay/StaySheet';
import { coordinate, stayParam } from '../shared/stay/stayParams';
import { HotelListModel } from './HotelListModel';
import { HotBrandsMenu, MoreMenu } from './menus';
import { QuickChips } from './QuickChips';
import { tabsOf } from './tabs';

export const HotelListScreen = defineScreen({
  params: {
    address: cityParam,
    startDate: param.text(),
    endDate: param.text(),
    keyword: param.text(),
    lat: coordinate,
    lang: coordinate,
    lowRate: param.number(anyPriceStars.lowRate),
    highRate: param.number(anyPriceStars.highRate),
    starRate: param.text(),
    hotelBrandId: asId,
    street: param.text(),
    openType: param.number(),
  },
  model: (context, { startDate, endDate, lowRate, highRate, starRate, ...params }) =>
    new HotelListModel(context, {
      ...params,
      stay: stayParam(startDate, endDate),
      priceStars: { lowRate, highRate, starRate },
    }),
  view: ({ model }) => {
    const { search, brands, districts } = model;
    const { filters } = search;
    return (
      <View style={styles.page}>
        <ListBar hasMap search={search} onCity={model.chooseCity}>
          <KeywordBox keyword={search.keyword} onPress={search.chooseKeyword} onClear={search.clearKeyword} />
        </ListBar>
        <FilterTabs filters={filters} tabs={tabsOf(filters.chosen, search.keyword, brands.value)} />
        <MenuLayer
          filters={filters}
          menus={{
            sort: () => <SortMenu filters={filters} />,
            price: () => <PriceMenu filters={filters} />,
            place: () => <PlaceMenu kinds={districts.value} isChosen={model.isPlace} onPick={model.onPlaceTap} />,
            more: () => <MoreMenu model={model} />,
          }}
        >
          <QuickChips model={model} />
          <MenuLayer filters={filters} menus={{ hotBrands: () => <HotBrandsMenu model={model} /> }}>
            <MappedResults
              search={search}
              onHotel={model.onItemTap}
              renderRow={(hotel) => (
                <HotelRow
                  {...hotel}
                  picture={hotel.image}
                  kind={hotel.starRate}
                  place={placeOf(hotel)}
                  price={<FromPrice amount={hotel.lowRate} />}
                  onPress={() => model.onItemTap(hotel)}
                />
              )}
            />
          </MenuLayer>
        </MenuLayer>
        <StaySheet days={search.days} />
      </View>
    );
  },
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page } });
