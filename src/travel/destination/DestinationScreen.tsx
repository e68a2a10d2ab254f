/*
 * Draws the destination search: a bar to type in, and below it a layer given suggestions for the
 * typed text and, as its children, the loaded menu. The menu lists its entries at the side and the
 * places of the current one next to them. Places and suggestions both open through
 * model.openPlace, while the keyboard's search key submits the typed words.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { SideMenu } from '../../components/filters/SideMenu';
import { color, room } from '../../components/kit/theme';
import { SearchBar } from '../../components/search/SearchBar';
import { SearchLayer } from '../../components/search/SearchLayer';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { DestinationModel } from './DestinationModel';
import type { MenuEntry } from './destinationMenu';
import { Places } from './Places';
import { Suggestions } from './Suggestions';

export const DestinationScreen = defineScreen({
  params: { location: param.text() },
  // The location becomes the model's city: it selects the menu to load and goes along as leaveCity
  // with every search.
  model: (context, { location }) => new DestinationModel(context, location),
  view: ({ model }) => (
    <View style={styles.page}>
      <SearchBar
        placeholder="目的地、主题或关键词"
        returnKeyType="search"
        value={model.search.text}
        onChangeText={model.type}
        onSubmitEditing={model.submit}
        close="取消"
      />
      <SearchLayer
        search={model.search}
        none="暂无数据"
        renderRow={(suggestion) => <Suggestions suggestion={suggestion} onOpen={model.openPlace} />}
      >
        <LoadFrame loader={model.menu} bar={null} backgroundColor={color.card}>
          {(entries) => <Menu model={model} entries={entries} />}
        </LoadFrame>
      </SearchLayer>
    </View>
  ),
});

/**
 * As an observer it follows model.current, so choosing a section changes the places without
 * loading the menu again.
 */
const Menu = observer(function Menu({ model, entries }: { model: DestinationModel; entries: MenuEntry[] }) {
  // Undefined when the menu has no entry at this position, as with an empty menu; the side list is
  // then drawn with nothing beside it.
  const entry = entries[model.current];
  return (
    <SideMenu whole sections={entries.map(({ name }) => name)} current={model.current} onSection={model.show}>
      {entry ? (
        <Scroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.places}>
          <Places block={entry.hot} withCovers onOpen={model.openPlace} />
          <Places block={entry.city} onOpen={model.openPlace} />
          <Places block={entry.sign} onOpen={model.openPlace} />
        </Scroll>
      ) : null}
    </SideMenu>
  );
});

/**
 * The gap separates the three blocks. A block without places or groups renders null and so takes
 * up no gap.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  places: { padding: room.m, gap: room.l },
});
