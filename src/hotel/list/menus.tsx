import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { ConfirmMenu, MenuPart } from '../../components/filters/ConfirmMenu';
import { SideMenu } from '../../components/filters/SideMenu';
import { Chips } from '../../components/forms/Chips';
import { room } from '../../components/kit/theme';
import { facilities, themes, type Option } from './filterTables';
import type { HotelListModel } from './HotelListModel';

type Props = { model: HotelListModel };
type Field = 'brands' | 'facilities' | 'themes';

const OptionChips = observer(function OptionChips({
  model,
  field,
  options,
}: Props & { field: Field; options: readonly Option[] }) {
  const marked = model.search.filters.marked[field];
  return (
    <Chips
      options={options.map(({ id, title }) => ({ value: id, name: title }))}
      isChosen={(id) => (id === 0 ? marked.length === 0 : marked.includes(id))}
      onPress={(id) => model.onOptionTap(field, id)}
    />
  );
});

export const HotBrandsMenu = observer(({ model }: Props) => (
  <ConfirmMenu onReset={() => model.search.filters.reset('brands')} onConfirm={model.search.filters.confirm}>
    <MenuPart title="热门品牌">
      <OptionChips model={model} field="brands" options={model.hotBrands.value ?? []} />
    </MenuPart>
  </ConfirmMenu>
));

export const MoreMenu = observer(function MoreMenu({ model }: Props) {
  const [current, setCurrent] = useState(0);
  const sections: [string, Field, readonly Option[]][] = [
    ['品牌连锁', 'brands', model.brands.value ?? []],
    ['设施服务', 'facilities', facilities],
    ['主题推荐', 'themes', themes],
  ];
  const [, field, options] = sections[current]!;
  return (
    <ConfirmMenu
      onReset={() => model.search.filters.reset('brands', 'facilities', 'themes')}
      onConfirm={model.search.filters.confirm}
    >
      <SideMenu sections={sections.map(([title]) => title)} current={current} onSection={setCurrent}>
        <Scroll contentContainerStyle={styles.chips}>
          <OptionChips model={model} field={field} options={options} />
        </Scroll>
      </SideMenu>
    </ConfirmMenu>
  );
});

const styles = StyleSheet.create({ chips: { padding: room.m } });
