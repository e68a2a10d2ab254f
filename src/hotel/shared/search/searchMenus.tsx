import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { ChoiceMenu } from '../../../components/filters/ChoiceMenu';
import { ConfirmMenu } from '../../../components/filters/ConfirmMenu';
import type { Filters } from '../../../components/filters/Filters';
import { SideMenu } from '../../../components/filters/SideMenu';
import { anyPriceStars, type PriceStars } from '../../../components/stay/priceStars';
import { PriceStarParts } from '../../../components/stay/PriceStarParts';
import { distances, type Place, type PlaceKind } from './districts';

export type Sort = { code: string; name: string };

export const sorts: readonly Sort[] = [
  { code: 'Default', name: '推荐排序' },
  { code: 'RateAsc', name: '价格 低到高' },
  { code: 'RateDesc', name: '价格 高到低' },
  { code: 'DistanceAsc', name: '距离由近到远' },
];

export type SortedPriceStars = PriceStars & { sort: string };
export const anySortedPriceStars: SortedPriceStars = { ...anyPriceStars, sort: 'Default' };

type SortProps = { filters: Filters<SortedPriceStars>; options?: readonly Sort[] };

export const SortMenu = observer(({ filters, options = sorts }: SortProps) => (
  <ChoiceMenu
    options={options}
    nameOf={({ name }) => name}
    isChosen={({ code }) => code === filters.chosen.sort}
    onPick={({ code }) => filters.choose({ sort: code })}
  />
));

export const PriceMenu = observer(({ filters }: { filters: Filters<PriceStars> }) => (
  <ConfirmMenu resetTitle="清空选择" onReset={() => filters.reset('lowRate', 'highRate', 'starRate')} onConfirm={filters.confirm}>
    <PriceStarParts marked={filters.marked} onMark={filters.mark} />
  </ConfirmMenu>
));

type PlaceProps = {
  kinds?: readonly PlaceKind[];
  isChosen: (place: Place, kind: string) => boolean;
  onPick: (kind: string, place: Place) => void;
};

const firstOf = <T,>(rows: readonly T[] = [], fits: (row: T) => boolean) => Math.max(0, rows.findIndex(fits));

export const PlaceMenu = observer(function PlaceMenu({ kinds = [], isChosen, onPick }: PlaceProps) {
  // It opens where the chosen place stands.
  const [current, setCurrent] = useState(() =>
    firstOf(kinds, ({ title, places, lines = [] }) => {
      const all = [places, ...lines.map((one) => one.places)].flat();
      return title !== distances && all.some((place) => isChosen(place, title));
    }),
  );
  const kind = kinds[current];
  const [line, setLine] = useState(() =>
    firstOf(kind?.lines, ({ places }) => places.some((place) => isChosen(place, kind?.title ?? ''))),
  );
  const rows = (places = kind?.places ?? []) => (
    <ChoiceMenu
      options={places}
      nameOf={({ title }) => title}
      isChosen={(place) => isChosen(place, kind?.title ?? '')}
      onPick={(place) => onPick(kind?.title ?? '', place)}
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
