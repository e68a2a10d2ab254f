/*
 * Draws the city picker: a search bar, and below it a layer that is given rows for found cities
 * and, as its children, two tabs over a grouped list. Typing goes to the model's search, a tab
 * changes its half, and a tap on a city, found or listed, ends in model.pick, which closes the
 * screen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { CityIndex } from '../../components/cities/CityIndex';
import { color, room } from '../../components/kit/theme';
import { SearchBar } from '../../components/search/SearchBar';
import { SearchLayer } from '../../components/search/SearchLayer';
import { FailedView } from '../../components/states/NoDataView';
import { LoadingView } from '../../components/states/LoadingView';
import { TabBar, tabLook } from '../../components/tabs/TabBar';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CityPickerModel } from './CityPickerModel';

export const CityPickerScreen = defineScreen({
  params: { city: param.text(), refreshData: param.callback<(city: string) => void>() },
  model: (context, params) => new CityPickerModel(context, params),
  view: ({ model }) => (
    <View style={styles.page}>
      <SearchBar
        placeholder="城市名/拼音缩写"
        value={model.search.text}
        onChangeText={(text) => void model.search.type(text)}
        close
      />
      <SearchLayer
        search={model.search}
        renderRow={(city) => (
          <Touch style={styles.found} onPress={() => model.pick(city)}>
            <AppText size="body">{city}</AppText>
          </Touch>
        )}
      >
        <TabBar labels={halves} activeTab={model.half} goToPage={model.showHalf} look={tabLook} />
        <Cities model={model} />
      </SearchLayer>
    </View>
  ),
});

/**
 * The order has to match readCities, because the position of a tab is passed to showHalf and then
 * picks the half out of the loaded value.
 */
const halves = ['国内城市', '国际城市'];

/** The city in use and the former ones are there even when the list is not. */
const Cities = observer(function Cities({ model }: { model: CityPickerModel }) {
  const { cities, half, history, params } = model;
  // Undefined while nothing is loaded, which the fallbacks below turn into empty lists.
  const shown = cities.value?.[half];
  // The city in use and the history are bare names, so one text serves both as what is shown and
  // as what is picked.
  const asCity = (name: string) => ({ name, label: name });
  return (
    <View style={styles.cities}>
      <CityIndex
        key={half}
        groups={[
          { title: '当前城市', cities: params.city ? [asCity(params.city)] : [], chosen: true },
          { title: '历史记录', cities: history.map(asCity) },
          { title: '热门城市', cities: shown?.hot ?? [] },
        ].filter((group) => group.cities.length > 0)}
        sections={shown?.sections ?? []}
        nameOf={({ label }) => label}
        onPick={({ name }) => model.pick(name)}
      />
      {cities.state === 'failed' ? <FailedView refusal={cities.refusal} onRetry={() => void cities.load()} /> : null}
      <LoadingView isShow={cities.state === 'loading'} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  cities: { flex: 1 },
  found: {
    height: 48,
    marginHorizontal: room.l,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
});
