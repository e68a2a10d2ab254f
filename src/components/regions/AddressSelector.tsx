import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLatest } from '../../core/screen/useLatest';
import { Scroll, type ScrollHandle } from '../base/Scroll';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';
import type { LevelNumber, Region, Regions } from './regionLevels';
import { RegionLevelList } from './RegionLevelList';
import { RegionSelection } from './RegionSelection';

export type AddressSelectorProps = {
  onAddressSelected: (regions: Regions) => void;
  province?: Region;
  city?: Region;
  area?: Region;
  town?: Region;
  /** 1 to 3 levels; 0 for all four. */
  maxLevel?: number;
};

/** Province, city, area and town, chosen one after another. It fills the room it is given. */
export const AddressSelector = observer(function AddressSelector(props: AddressSelectorProps) {
  const latest = useLatest(props);
  const [selection] = useState(
    () => new RegionSelection({ ...props, onAddressSelected: (regions) => latest.current.onAddressSelected(regions) }),
  );
  const tabBar = useRef<ScrollHandle>(null);
  const { tabs, page, chosen, show } = selection;

  return (
    <View style={styles.selector}>
      <Scroll
        ref={tabBar}
        horizontal
        style={styles.bar}
        contentContainerStyle={styles.tabs}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => page === tabs.length - 1 && tabBar.current?.scrollToEnd()}
      >
        {tabs.map((label, index) => (
          <Touch
            key={index}
            accessibilityRole="tab"
            aria-selected={index === page}
            style={styles.tab}
            onPress={() => show(index)}
          >
            <AppText numberOfLines={1} style={[styles.label, index === page && styles.active]}>
              {label}
            </AppText>
            {index === page ? <View style={styles.line} /> : null}
          </Touch>
        ))}
      </Scroll>
      {tabs.map((_, index) => (
        <Level key={`${index}-${chosen[index - 1]?.id}`} selection={selection} level={index as LevelNumber} />
      ))}
    </View>
  );
});

/** Asks for its entries when it is first shown, and keeps them while its parent stays chosen. */
const Level = observer(function Level({ selection, level }: { selection: RegionSelection; level: LevelNumber }) {
  const seen = useRef(false);
  const active = selection.page === level;
  seen.current ||= active;
  if (!seen.current) return null;
  return (
    <View style={active ? styles.level : styles.hidden}>
      <RegionLevelList
        type={level}
        id={selection.chosen[level - 1]?.id}
        data={selection.chosen[level]}
        onPress={selection.choose}
        noData={selection.finish}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  selector: { flex: 1, backgroundColor: color.card },
  bar: { flexGrow: 0, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  tabs: { paddingHorizontal: 4 },
  tab: { height: 48, maxWidth: 140, paddingHorizontal: 12, justifyContent: 'center' },
  label: { ...type.body, color: color.text },
  active: { color: color.accentText, fontWeight: '600' },
  line: {
    position: 'absolute',
    bottom: 0,
    left: 12,
    right: 12,
    height: 2,
    borderRadius: 1,
    backgroundColor: color.buy,
  },
  level: { flex: 1 },
  hidden: { display: 'none' },
});
