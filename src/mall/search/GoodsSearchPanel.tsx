/*
 * Draws the search field and, below it, either suggestions for the typed text or the former and
 * recommended searches. Typing goes to the live search in the model, whose rows decide which of
 * the two lists appears. Submitting, tapping a suggestion and tapping a chip all end in a search
 * made by the model; this code keeps no state.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Chips } from '../../components/forms/Chips';
import { color, room, type } from '../../components/kit/theme';
import { GoodsSearchBar } from './GoodsSearchBar';
import type { SearchPanelModel } from './SearchPanelModel';
import type { GoodsSearch } from './searchParams';
import { Suggestion } from './Suggestion';

type Props = { model: SearchPanelModel; onCancel: () => void };

export const GoodsSearchPanel = observer(function GoodsSearchPanel({ model, onCancel }: Props) {
  // `type` is renamed because the theme's `type` is used in the styles below. It is called without
  // its object, so LiveSearch has to keep it bound.
  const { text, rows: suggestions, type: onChangeText } = model.typed;
  // `blurOnSubmit` is off so that the keyboard stays after a blank submit and typing can go on.
  // With taps `handled`, the first touch on a suggestion counts even while the keyboard is up.
  // Text that yields no suggestions shows the former searches, just as an empty field does.
  return (
    <View style={styles.panel}>
      <GoodsSearchBar
        after={
          <Touch style={styles.cancel} onPress={onCancel}>
            <AppText size="body">取消</AppText>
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
          value={text}
          onChangeText={(next) => void onChangeText(next)}
          onSubmitEditing={model.submit}
          style={styles.input}
        />
      </GoodsSearchBar>
      <Scroll flush keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" showsVerticalScrollIndicator={false}>
        {suggestions.length > 0 ? (
          suggestions.map((suggestion, index) => <Suggestion key={index} suggestion={suggestion} model={model} />)
        ) : (
          <FormerSearches model={model} />
        )}
      </Scroll>
    </View>
  );
});

/**
 * The history heading stays even when there is nothing in it, whereas the recommendations vanish
 * with their heading when empty.
 */
const FormerSearches = observer(function FormerSearches({ model }: { model: SearchPanelModel }) {
  const { recent, recommended } = model;
  return (
    <View style={styles.searches}>
      <View style={styles.header}>
        <AppText size="body" bold>
          搜索历史
        </AppText>
        <Touch accessibilityLabel="清空搜索历史" hitSlop={10} onPress={model.clearHistory}>
          <Icon name="trash-2" size={18} tone="hint" />
        </Touch>
      </View>
      <Searches searches={recent} onPress={model.search} />
      {recommended.length > 0 ? (
        <>
          <View style={styles.header}>
            <AppText size="body" bold>
              搜索发现
            </AppText>
          </View>
          <Searches searches={recommended} onPress={model.search} />
        </>
      ) : null}
    </View>
  );
});

function Searches({ searches, onPress }: { searches: readonly GoodsSearch[]; onPress: (search: GoodsSearch) => void }) {
  // The position serves as the value, so the whole search can be found again and not just its
  // title. For 杯 and 耳机 the values are 0 and 1, and pressing the second runs searches[1] with its
  // own params.
  const options = searches.map(({ keyword }, value) => ({ name: keyword, value }));
  // The index comes from options built from this same array, so the entry exists. Nothing is
  // marked as chosen, since the chips act as buttons.
  return <Chips options={options} isChosen={() => false} onPress={(index) => onPress(searches[index]!)} />;
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: color.card },
  input: { flex: 1, height: 36, fontSize: type.body.fontSize },
  cancel: { height: 36, paddingLeft: room.m, justifyContent: 'center' },
  searches: { paddingHorizontal: room.l, paddingBottom: room.m },
  header: { height: 48, marginTop: room.xs, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
