import { StyleSheet, View } from 'react-native';

import { RangeSheet } from '../../components/calendar/CalendarSheet';
import { FilterTabs } from '../../components/filters/FilterTabs';
import { MenuLayer } from '../../components/filters/MenuLayer';
import { color } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { HotelListEmpty } from '../../components/states/EmptyView';
import { anyPriceStars } from '../../components/stay/priceStars';
import { firstNight, lastDay } from '../../components/stay/stayDays';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId, asNumber } from '../../core/util/read';
import { cityParam } from '../shared/hotelCity';
import { placeOf } from '../shared/hotelItem';
import { FromPrice, HotelRow } from '../shared/HotelRow';
import { ListBar } from '../shared/ListBar';
import { MapSide } from '../shared/MapSide';
import { TurningSides } from '../shared/TurningSides';
import { stayParam } from '../shared/stayParams';
import { HotelListModel } from './HotelListModel';
import { HotBrandsMenu, MoreMenu, PlaceMenu, PriceMenu, SortMenu } from './menus';
import { QuickChips } from './QuickChips';
import { tabsOf } from './tabs';

const coordinate = (value: unknown): number | '' => (value === '' || value === undefined ? '' : asNumber(value));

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
    memberType: asId,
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
    const { address, stay, keyword, filters, pager } = model;
    const list = (
      <PagedList
        pager={pager}
        contentContainerStyle={styles.list}
        empty={<HotelListEmpty onClear={model.clearFilters} />}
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
    );
    return (
      <View style={styles.page}>
        <ListBar
          city={address.title}
          stay={stay}
          keyword={keyword}
          isMap={model.isMap}
          onCity={model.chooseCity}
          onStay={() => model.openStay(true)}
          onKeyword={model.chooseKeyword}
          onTurn={model.turn}
        />
        <FilterTabs filters={filters} tabs={tabsOf(filters.chosen, model.brands.value)} />
        <MenuLayer
          filters={filters}
          menus={{
            sort: () => <SortMenu model={model} />,
            price: () => <PriceMenu model={model} />,
            place: () => <PlaceMenu model={model} />,
            more: () => <MoreMenu model={model} />,
          }}
        >
          <QuickChips model={model} />
          <MenuLayer filters={filters} menus={{ hotBrands: () => <HotBrandsMenu model={model} /> }}>
            <TurningSides
              isTurned={model.isMap}
              front={list}
              back={<MapSide hotels={pager.rows} onHotel={model.onItemTap} />}
            />
          </MenuLayer>
        </MenuLayer>
        <RangeSheet
          visible={model.isChoosingStay}
          first={firstNight()}
          last={lastDay(2)}
          {...stay}
          onClose={() => model.openStay(false)}
          onConfirm={model.confirmDate}
        />
      </View>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  list: { paddingTop: 12 },
});
