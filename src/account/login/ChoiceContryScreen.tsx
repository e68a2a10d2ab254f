/*
 * Shows a search bar over a list of countries with their codes. The bar feeds the model's search,
 * the model's loader fills the list, and a press on a row passes that country to choose, which
 * reports it and closes the page.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { List } from '../../components/base/List';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import { SearchBar } from '../../components/search/SearchBar';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { ChoiceContryModel, type SetContry } from './ChoiceContryModel';

export const ChoiceContryScreen = defineScreen({
  params: { setContry: param.callback<SetContry>() },
  // The callback comes with the route and may be absent; choosing a row then merely closes the
  // page.
  model: (context, { setContry }) => new ChoiceContryModel(context, setContry),
  view: ChoiceContryView,
});

/**
 * The bar is given to the frame beside the loader, not inside the list, as typing in it is what
 * starts the next load. An empty result is still a loaded one and shows the text for no matches.
 * Keys join name and code because countries can share a code, as those under +1 do. With taps
 * persisted as handled, a row reacts to the first press while the keyboard is up.
 */
function ChoiceContryView({ model }: { model: ChoiceContryModel }) {
  return (
    <LoadFrame
      loader={model.countries}
      bar={
        <SearchBar
          close
          placeholder="选择国家或地区"
          value={model.keyword}
          onChangeText={(keyword) => void model.search(keyword)}
        />
      }
      backgroundColor={color.card}
    >
      {(countries) => (
        <List
          data={countries}
          ListEmptyComponent={<NoDataView text="没有找到相关结果" />}
          keyExtractor={({ country_name, country_code }) => country_name + country_code}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Touch style={styles.row} onPress={() => model.choose(item)}>
              <AppText numberOfLines={1} style={styles.name}>
                {item.country_name}
              </AppText>
              <AppText style={styles.code}>{item.country_code}</AppText>
            </Touch>
          )}
        />
      )}
    </LoadFrame>
  );
}

/**
 * Only the name may shrink: a long one is cut to its single line, and the code beside it keeps its
 * full width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  name: { flexShrink: 1, ...type.body, color: color.text },
  code: { marginLeft: 16, ...type.body, color: color.hint },
});
