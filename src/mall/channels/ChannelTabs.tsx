import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { MenuLayer } from '../../components/filters/MenuLayer';
import { Chips } from '../../components/forms/Chips';
import { fill } from '../../components/kit/fill';
import { height } from '../../components/kit/sizes';
import { color, room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { BoldUnderlineScrollTabBar } from '../../components/tabs/tabBars';
import { TabView, type TabBarGift } from '../../components/tabs/TabView';
import type { Loader } from '../../core/screen/Loader';
import type { GoodsType, TypesOfChannel } from './channelTypes';
import { NoTypes } from './NoTypes';

type TabsProps = { renderGoods: (type: GoodsType, picture: string) => ReactNode };

/** The types of a category side by side; from three on, a panel shows all of them at once. */
export const ChannelTabs = observer(function ChannelTabs({ loader, ...tabs }: TabsProps & { loader: Loader<TypesOfChannel> }) {
  return (
    <LoadFrame loader={loader} bar={null}>
      {(value) => (value.types.length === 0 ? <NoTypes loader={loader} /> : <Tabs {...value} {...tabs} />)}
    </LoadFrame>
  );
});

function Tabs({ types, picture, first, renderGoods }: TabsProps & TypesOfChannel) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const bar = ({ activeTab, goToPage, tabs }: TabBarGift) => (
    <View style={styles.bar}>
      <View style={styles.tabs}>
        <BoldUnderlineScrollTabBar
          tabs={tabs}
          tabNames={types}
          tabNamesNum={types.length}
          activeTab={activeTab}
          goToPage={goToPage}
        />
      </View>
      {types.length > 2 ? (
        <Touch accessibilityLabel="全部分类" aria-expanded={isOpen} style={styles.arrow} onPress={() => setOpen(!isOpen)}>
          <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} tone="soft" />
        </Touch>
      ) : null}
    </View>
  );
  const panel = ({ activeTab, goToPage }: TabBarGift) => (
    <Scroll style={styles.panel} contentContainerStyle={styles.chips}>
      <Chips
        columns={3}
        options={types.map(({ name }, value) => ({ name, value }))}
        isChosen={(index) => index === activeTab}
        onPress={(index) => {
          goToPage(index);
          close();
        }}
      />
    </Scroll>
  );
  return (
    <TabView
      tabs={types.map(({ name }) => name)}
      initialPage={first}
      onChangePage={close}
      renderBar={(gift) => (types.length > 1 ? bar(gift) : null)}
      renderPage={(index) => renderGoods(types[index]!, picture)}
      renderOver={(gift) =>
        isOpen ? (
          <View style={fill}>
            <MenuLayer filters={{ open: 'types', toggle: close, close }} menus={{ types: () => panel(gift) }}>
              {null}
            </MenuLayer>
          </View>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: color.card },
  tabs: { flex: 1, overflow: 'hidden' },
  arrow: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  panel: { maxHeight: height / 2 },
  chips: { padding: room.l },
});
