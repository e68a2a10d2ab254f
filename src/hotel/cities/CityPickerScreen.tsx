/*
 * Joins the city picker model to its screen. Route params are read by type, the model is made from
 * them, and the view puts a search box, where the kind of city has one, above a search layer. That
 * layer draws the found rows and holds the catalogue as its content; picks from either go straight
 * to the model.
 */
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { CityIndex } from '../../components/cities/CityIndex';
import { color, room } from '../../components/kit/theme';
import { SearchBox } from '../../components/search/SearchBox';
import { SearchLayer } from '../../components/search/SearchLayer';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { cityParam, type HotelCity } from '../shared/search/hotelCity';
import { FoundRow } from '../shared/search/FoundRow';
import { stayParam } from '../shared/stay/stayParams';
import { CityPickerModel } from './CityPickerModel';

export const CityPickerScreen = defineScreen({
  params: {
    openType: param.number(),
    currentCity: cityParam,
    startDate: param.text(),
    endDate: param.text(),
    setAddress: param.callback<(city: HotelCity) => void>(),
    setTradingArea: param.callback<(area: { title: string }) => void>(),
  },
  // The route carries the stay as two texts, but the model wants one Stay, so they are split off
  // and joined here. The rest, with the opener's two callbacks, passes through unchanged.
  model: (context, { startDate, endDate, ...params }) =>
    new CityPickerModel(context, { ...params, stay: stayParam(startDate, endDate) }),
  view: ({ model }) => {
    const { search, historyList, params } = model;
    // The current city comes first, as a group marked chosen. The history group is left out while
    // it is empty, so that no heading stands over nothing.
    return (
      <View style={styles.page}>
        <NavBar title="城市选择" lineColor={color.clear} />
        {model.hasSearch ? (
          <SearchBox
            style={styles.search}
            placeholder="城市名/拼音缩写"
            value={search.text}
            onChangeText={(text) => void search.type(text)}
          />
        ) : null}
        <SearchLayer search={search} renderRow={(found) => <FoundRow {...found} onPress={() => model.pickFound(found)} />}>
          <LoadFrame loader={model.catalogue} bar={null} backgroundColor={color.card}>
            {({ hot, sections }) => (
              <CityIndex
                groups={[
                  { title: '当前城市', cities: [params.currentCity], chosen: true },
                  ...(historyList.length ? [{ title: '历史记录', cities: historyList }] : []),
                  { title: '热门城市', cities: hot },
                ]}
                sections={sections}
                nameOf={({ title }) => title}
                onPick={model.pickCity}
              />
            )}
          </LoadFrame>
        </SearchLayer>
      </View>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  search: { marginHorizontal: room.m, marginTop: room.xs, marginBottom: room.s },
});
