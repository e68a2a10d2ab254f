import { RefreshControl, StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { color, room } from '../../components/kit/theme';
import { SearchBar } from '../../components/search/SearchBar';
import { SearchLayer } from '../../components/search/SearchLayer';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { FoundRow } from '../shared/search/FoundRow';
import { cityParam } from '../shared/search/hotelCity';
import { stayParam } from '../shared/stay/stayParams';
import { KeywordPickerModel } from './KeywordPickerModel';
import { WordBlock } from '../shared/search/WordBlock';

export const KeywordPickerScreen = defineScreen({
  params: {
    address: cityParam,
    startDate: param.text(),
    endDate: param.text(),
    setTradingArea: param.callback<(area: { title: string }) => void>(),
  },
  model: (context, { startDate, endDate, ...params }) =>
    new KeywordPickerModel(context, { ...params, stay: stayParam(startDate, endDate) }),
  view: ({ model }) => {
    const { search, categories, historyList } = model;
    return (
      <View style={styles.page}>
        <SearchBar placeholder="关键字/位置/品牌/酒店" value={search.text} onChangeText={(text) => void search.type(text)} />
        <SearchLayer search={search} renderRow={(found) => <FoundRow {...found} onPress={() => model.pickFound(found)} />}>
          <Scroll
            contentContainerStyle={styles.blocks}
            keyboardShouldPersistTaps="handled"
            refreshControl={<RefreshControl refreshing={false} onRefresh={() => void categories.load()} />}
          >
            <WordBlock
              name="历史记录"
              icon="clock"
              words={historyList}
              more="清空"
              onMore={model.clearHistory}
              onWord={model.pick}
            />
            {categories.value?.map((category) => (
              <WordBlock
                key={category.name}
                name={category.name}
                icon={category.icon}
                words={category.words}
                more={category.more.length ? '更多' : undefined}
                onMore={() => model.openMore(category)}
                onWord={model.pick}
              />
            ))}
            {categories.state === 'failed' ? (
              <FailedView refusal={categories.refusal} onRetry={() => void categories.load()} />
            ) : null}
          </Scroll>
          <LoadingView isShow={categories.state === 'loading'} />
        </SearchLayer>
      </View>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  blocks: { flexGrow: 1, paddingBottom: room.xl },
});
