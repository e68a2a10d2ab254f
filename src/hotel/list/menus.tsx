import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ChoiceMenu } from '../../components/filters/ChoiceMenu';
import { ConfirmMenu, MenuPart } from '../../components/filters/ConfirmMenu';
import { SideMenu } from '../../components/filters/SideMenu';
import { Chips } from '../../components/forms/Chips';
import { room } from '../../components/kit/theme';
import { PriceStarParts } from '../../components/stay/PriceStarParts';
import { facilities, sorts, themes, type Option } from './filterTables';
import type { HotelListModel } from './HotelListModel';

type Props = { model: HotelListModel };
type Field = 'brands' | 'facilities' | 'themes';

export const SortMenu = observer(({ model: { filters } }: Props) => (
  <ChoiceMenu
    options={sorts}
    nameOf={({ name }) => name}
    isChosen={({ code }) => code === filters.chosen.sort}
    onPick={({ code }) => filters.choose({ sort: code })}
  />
));

export const PriceMenu = observer(({ model: { filters } }: Props) => (
  <ConfirmMenu
    resetTitle="清空选择"
    onReset={() => filters.reset('lowRate', 'highRate', 'starRate')}
    onConfirm={filters.confirm}
  >
    <PriceStarParts marked={filters.marked} onMark={filters.mark} />
  </ConfirmMenu>
));

export const PlaceMenu = observer(function PlaceMenu({ model }: Props) {
  const [current, setCurrent] = useState(0);
  const [line, setLine] = useState(0);
  const kinds = model.districts.value ?? [];
  const kind = kinds[current];
  const rows = (places = kind?.places ?? []) => (
    <ChoiceMenu
      options={places}
      nameOf={({ title }) => title}
      isChosen={(place) => model.isPlace(place, kind?.title ?? '')}
      onPick={(place) => model.onPlaceTap(kind?.title ?? '', place)}
    />
  );
  return (
    <SideMenu sections={kinds.map(({ title }) => title)} current={current} onSection={setCurrent}>
      {kind?.lines ? (
        <SideMenu sections={kind.lines.map(({ title }) => title)} current={line} onSection={setLine}>
          {rows(kind.lines[line]?.places)}
        </SideMenu>
      ) : (
        rows()
      )}
    </SideMenu>
  );
});

const OptionChips = observer(function OptionChips({ model, field, options }: Props & { field: Field; options: readonly Option[] }) {
  const marked = model.filters.marked[field];
  return (
    <Chips
      options={options.map(({ id, title }) => ({ value: id, name: title }))}
      isChosen={(id) => (id === 0 ? marked.length === 0 : marked.includes(id))}
      onPress={(id) => model.onOptionTap(field, id)}
    />
  );
});

export const HotBrandsMenu = observer(({ model }: Props) => (
  <ConfirmMenu onReset={() => model.filters.reset('brands')} onConfirm={model.filters.confirm}>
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
      onReset={() => model.filters.reset('brands', 'facilities', 'themes')}
      onConfirm={model.filters.confirm}
    >
      <SideMenu sections={sections.map(([title]) => title)} current={current} onSection={setCurrent}>
        <ScrollView contentContainerStyle={styles.chips}>
          <OptionChips model={model} field={field} options={options} />
        </ScrollView>
      </SideMenu>
    </ConfirmMenu>
  );
});

const styles = StyleSheet.create({ chips: { padding: room.m } });
