import type { FilterTab } from '../../components/filters/FilterTabs';
import { priceStarTitles } from '../../components/stay/priceStars';
import type { Id } from '../../core/util/read';
import { sorts } from '../shared/search/searchMenus';
import { facilities, themes, type Option } from './filterTables';
import type { HotelChoice } from './hotelQuery';

const titlesOf = (options: readonly Option[], ids: readonly Id[]) =>
  options.filter(({ id }) => ids.includes(id)).map(({ title }) => title);

/** Each tab tells what is chosen below it. */
export function tabsOf(choice: HotelChoice, keyword: string, brands: readonly Option[] = []): FilterTab[] {
  const { price, stars } = priceStarTitles(choice);
  const sort = sorts.find(({ code }) => code === choice.sort);
  const more = [
    ...titlesOf(brands, choice.brands),
    ...titlesOf(facilities, choice.facilities),
    ...titlesOf(themes, choice.themes),
  ];
  // The search field and another city change the keyword too; then only the distance still counts.
  const place = choice.area && choice.area === keyword ? choice.area : choice.near;
  const tab = (menu: string, title: string, chosen: string): FilterTab => ({
    menu,
    title: chosen || title,
    chosen: chosen !== '',
  });
  return [
    tab('sort', '排序', sort === sorts[0] ? '' : (sort?.name ?? '')),
    tab('price', '价格星级', [price, stars.join(',')].filter(Boolean).join(' | ')),
    tab('place', '区域位置', place),
    tab('more', '综合筛选', more.join(',')),
  ];
}
