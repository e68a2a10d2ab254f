import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import type { CategoriesModel } from './CategoriesModel';
import { direction, directionOf, type Direction } from './goodsSort';

export const FilterBar = observer(function FilterBar({ model }: { model: CategoriesModel }) {
  const { sort, isMember } = model;
  return (
    <View style={styles.bar}>
      <Filter title="综合" chosen={!sort} onPress={() => model.sortBy()} />
      <Filter
        title="价格"
        chosen={sort?.field === 'price'}
        arrows={directionOf(sort, 'price')}
        onPress={() => model.sortBy('price')}
      />
      {isMember ? (
        <Filter
          title="分享赚"
          chosen={sort?.field === 'share'}
          arrows={directionOf(sort, 'share')}
          onPress={() => model.sortBy('share')}
        />
      ) : null}
    </View>
  );
});

type FilterProps = { title: string; chosen: boolean; arrows?: Direction; onPress: () => void };

function Filter({ title, chosen, arrows, onPress }: FilterProps) {
  return (
    <Touch aria-selected={chosen} accessibilityRole="tab" style={styles.filter} onPress={onPress}>
      <AppText style={[styles.title, chosen && styles.chosen]}>{title}</AppText>
      {arrows === undefined ? null : (
        <View>
          <Icon name="chevron-up" size={12} strokeWidth={3} tone={arrows === direction.ascending ? 'accent' : 'mark'} />
          <Icon
            name="chevron-down"
            size={12}
            strokeWidth={3}
            tone={arrows === direction.descending ? 'accent' : 'mark'}
            style={styles.lower}
          />
        </View>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    backgroundColor: color.card,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  filter: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  title: { ...type.note, color: color.soft },
  chosen: { fontWeight: '600', color: color.accentText },
  lower: { marginTop: -5 },
});
