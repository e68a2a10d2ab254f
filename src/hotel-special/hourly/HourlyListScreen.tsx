/*
 * Lays out the hourly hotel list: a bar with the keyword box, three filter tabs, the menus that
 * open over the results, and the sheet for choosing days. It keeps no state of its own. Tabs,
 * menus and results all work on the one search held by the model, so a choice made in a menu
 * reaches the list through that search. Each hotel row holds its bookable plans as children.
 */
import { StyleSheet, View } from 'react-native';

import { FilterTabs } from '../../components/filters/FilterTabs';
import { MenuLayer } from '../../components/filters/MenuLayer';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { cityParam } from '../../hotel/shared/search/hotelCity';
import { HotelResults } from '../../hotel/shared/search/HotelResults';
import { FromPrice, HotelRow } from '../../hotel/shared/search/HotelRow';
import { HourPlanRow } from '../../hotel/shared/detail/HourPlanRow';
import { KeywordBox, ListBar } from '../../hotel/shared/search/ListBar';
import { PlaceMenu, PriceMenu, SortMenu } from '../../hotel/shared/search/searchMenus';
import { StaySheet } from '../../hotel/shared/stay/StaySheet';
import { coordinate } from '../../hotel/shared/stay/stayParams';
import { HourlyListModel } from './HourlyListModel';

export const HourlyListScreen = defineScreen({
  params: { address: cityParam, lat: coordinate, lang: coordinate },
  // The two coordinates are joined into one place, the form in which the model hands them to the
  // search.
  model: (context, { address, lat, lang }) => new HourlyListModel(context, { address, place: { lat, lang } }),
  view: ({ model }) => {
    const { search, areas } = model;
    const { filters, keyword } = search;
    return (
      <View style={styles.page}>
        <ListBar search={search}>
          <KeywordBox
            keyword={keyword}
            hint="关键字/地点/品牌/酒店名"
            onPress={search.chooseKeyword}
            onClear={search.clearKeyword}
          />
        </ListBar>
        <FilterTabs
          filters={filters}
          tabs={[
            { menu: 'sort', title: '推荐排序' },
            { menu: 'price', title: '价格星级' },
            { menu: 'area', title: '区域' },
          ]}
        />
        <MenuLayer
          filters={filters}
          menus={{
            // The keys sort, price and area are the same names that the tabs above use; a tab and
            // its menu belong together by that name, so rename both at once.
            sort: () => <SortMenu filters={filters} />,
            price: () => <PriceMenu filters={filters} />,
            // Picking an area makes its title the keyword, so the chosen area is found by
            // comparing the two. The same words entered as a keyword mark the area as well.
            // pickArea uses this and is handed over without a wrapper, so it has to stay bound to
            // the model.
            area: () => <PlaceMenu kinds={areas.value} isChosen={({ title }) => title === keyword} onPick={model.pickArea} />,
          }}
        >
          <HotelResults
            search={search}
            renderRow={(hotel) => (
              <HotelRow
                picture={hotel.image}
                name={hotel.name}
                score={hotel.score}
                place={hotel.address}
                tags={[hotel.roomName]}
                price={<FromPrice amount={hotel.vipPrice} />}
                onPress={() => model.open(hotel.hotelId)}
              >
                {hotel.plans.map((plan) => (
                  <HourPlanRow key={plan.ratePlanId} plan={plan} onBook={() => model.book(hotel.hotelId, plan)} />
                ))}
              </HotelRow>
            )}
          />
        </MenuLayer>
        <StaySheet days={search.days} />
      </View>
    );
  },
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page } });
