import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import { SearchBar } from './SearchBar';
import type { SearchPanelModel } from './SearchPanelModel';
import type { GoodsSearch } from './searchParams';
import { Suggestion } from './Suggestion';

type Props = { model: SearchPanelModel; onCancelPress?: () => void };

export const GoodsSearchPanel = observer(function GoodsSearchPanel({ model, onCancelPress }: Props) {
  const { keyword, searchResoluteList, historyList, recommendList } = model;
  return (
    <View style={styles.panel}>
      <SearchBar
        after={
          <Touch style={styles.cancel} onPress={() => onCancelPress?.()}>
            <AppText style={styles.cancelText}>取消</AppText>
          </Touch>
        }
      >
        <AppInput
          autoFocus
          autoCorrect={false}
          blurOnSubmit={false}
          returnKeyType="search"
          enterKeyHint="search"
          accessibilityLabel="请输入商品名称"
          placeholder="请输入商品名称"
          value={keyword}
          onChangeText={(text) => void model.onChangeText(text)}
          onSubmitEditing={model.submit}
          style={styles.input}
        />
      </SearchBar>
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" showsVerticalScrollIndicator={false}>
        {searchResoluteList.length === 0 || keyword === '' ? (
          <View style={styles.searches}>
            <View style={styles.header}>
              <AppText style={styles.title}>搜索历史</AppText>
              <Touch accessibilityLabel="清空搜索历史" hitSlop={10} onPress={() => void model.clearHistory()}>
                <Icon name="trash-2" size={18} tone="hint" />
              </Touch>
            </View>
            <Chips searches={historyList} onPress={model.search} />
            {recommendList.length > 0 ? (
              <>
                <View style={styles.header}>
                  <AppText style={styles.title}>搜索发现</AppText>
                </View>
                <Chips searches={recommendList} onPress={model.search} />
              </>
            ) : null}
          </View>
        ) : null}
        {keyword === ''
          ? null
          : searchResoluteList.map((suggestion, index) => <Suggestion key={index} suggestion={suggestion} model={model} />)}
      </ScrollView>
    </View>
  );
});

function Chips({ searches, onPress }: { searches: readonly GoodsSearch[]; onPress: (search: GoodsSearch) => void }) {
  return (
    <View style={styles.chips}>
      {searches.map((search) => (
        <Touch key={search.keyword} style={styles.chip} onPress={() => onPress(search)}>
          <AppText numberOfLines={1} style={styles.chipText}>
            {search.keyword}
          </AppText>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: color.card },
  input: { flex: 1, height: 36, fontSize: type.body.fontSize },
  cancel: { height: 36, paddingLeft: 12, justifyContent: 'center' },
  cancelText: { ...type.body, color: color.text },
  searches: { paddingHorizontal: 15, paddingBottom: 12 },
  header: { height: 48, marginTop: 4, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...type.body, fontWeight: '600', color: color.text },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    maxWidth: '100%',
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: color.page,
  },
  chipText: { ...type.note, color: color.text },
});
