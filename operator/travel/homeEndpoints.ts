/*
 * Answers the home page and the tour lists that open from it. Two tables drive most of this:
 * themes and tiles pair what is shown with a test on a tour. The theme and level routes look an
 * entry up by its number and filter the shared tours by departure city and that test. One function
 * then sorts what was found, cuts the page and picks two tours to stand on top. A separate route
 * tells members how many coins are about to expire.
 */
import { JiFenOutTimeUrl } from '../../src/core/api/mainPaths';
import {
  LineHomeUrl,
  LineLevelListUrl,
  LineMianList,
  LineThemeListUrl,
  LineThemeNominateListUrl,
} from '../../src/core/api/tourPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Call } from '../kernel/call';
import type { Operator } from '../operator';
import { expiringCoins } from '../wallet/coins';
import { cover, picture, tourRow } from './records';
import { byPopularity } from './search';
import type { Scene } from './stock/region';
import { tours, type Tour } from './Tours';

/**
 * The test is used twice: to decide whether a theme is shown for a city, where a missing test
 * means yes, and to choose the tours of its list. The id is what the list address carries, so it
 * has to stay the same when entries are moved.
 */
const themes: { id: number; name: string; icon: string; fits?: (tour: Tour) => boolean }[] = [
  { id: 2, name: '定制游', icon: 'wand-sparkles' },
  { id: 888, name: '会员免费游', icon: 'crown' },
  { id: 1, name: '周边短途', icon: 'bus-front', fits: ({ trip }) => trip.days <= 4 },
  { id: 3, name: '海岛度假', icon: 'tree-palm', fits: ({ trip }) => trip.themes.includes('海岛') },
  { id: 4, name: '亲子乐园', icon: 'ferris-wheel', fits: ({ trip }) => trip.category === '亲子游' },
  { id: 5, name: '古城人文', icon: 'landmark', fits: ({ trip }) => trip.themes.includes('古城') },
  {
    id: 6,
    name: '冰雪温泉',
    icon: 'snowflake',
    fits: ({ trip }) => trip.themes.some((theme) => theme === '冰雪' || theme === '温泉'),
  },
  { id: 7, name: '邮轮假期', icon: 'ship', fits: ({ trip }) => trip.themes.includes('邮轮') },
];

/**
 * A tile has no number of its own. Its position plus one goes out as level and is what the level
 * list expects back as id, so inserting or moving a tile changes which tours a known number opens.
 */
interface Tile {
  scene: Scene;
  name: string;
  below: string;
  size: string;
  fits: (tour: Tour) => boolean;
}
/**
 * Returns a test, so that a tile can hold it and filter can take it directly. The town may stand
 * anywhere on the route, not just at its start.
 */
const through = (city: string) => (tour: Tour) => tour.trip.route.includes(city);

/** What members travel to for free, by level. The home page lays the first seven out as a mosaic. */
const tiles: Tile[] = [
  { scene: 'sea', name: '海南 三亚', below: '椰林海岸 5 天 4 晚', size: '440x220', fits: through('三亚') },
  {
    scene: 'snow',
    name: '东北冰雪',
    below: '哈尔滨 4 天起',
    size: '250x220',
    fits: ({ region }) => region.name === '东北冰雪',
  },
  { scene: 'lake', name: '杭州', below: '西湖 3 天', size: '170x460', fits: through('杭州') },
  { scene: 'town', name: '乌镇', below: '水乡 2 天', size: '250x220', fits: through('乌镇') },
  { scene: 'desert', name: '敦煌', below: '大漠 6 天', size: '250x220', fits: through('敦煌') },
  { scene: 'mountain', name: '香格里拉', below: '雪山 7 天', size: '250x220', fits: through('香格里拉') },
  { scene: 'city', name: '上海', below: '夜游 3 天', size: '250x220', fits: through('上海') },
];

/**
 * Starts with "&", so it fits only behind an address that already has a query. The encoding keeps
 * the "|" between the two lines of text, and any "&" within them, from being read as part of the
 * address.
 */
const words = (text: string) => `&text=${encodeURIComponent(text)}`;

/**
 * The featured tour is used by the first banner and again as lineId of the exchange page, so
 * callers must supply one even for a city where nothing starts.
 */
const banners = (featured: Tour) => [
  {
    url: picture('sea', 'home', '750x422') + words(`去海边走走|${featured.trip.name} ${featured.price} 元起`),
    redirectType: 12,
    id: featured.id,
  },
  {
    url: picture('mountain', 'home', '750x422') + words('全部目的地|从身边到世界另一头'),
    path: 'router://moreDestination',
  },
  {
    url: picture('desert', 'home', '750x422') + words('跟着达人去旅行|他们走过，也住过'),
    path: 'router://daRenTravel',
  },
  {
    url: picture('snow', 'home', '750x422') + words('旅游券七五折兑换|团费直接抵扣'),
    path: `router://LineExchangePage?needLogin=1&lineId=${featured.id}`,
  },
  {
    url: picture('town', 'home', '750x422') + words('我的线路订单|出发前再看一眼行程'),
    path: 'router://travelOrderList?needLogin=1',
  },
  {
    url: picture('lake', 'home', '750x422') + words('定制游方案|专属行程进度'),
    path: 'router://customOrder?needLogin=1',
  },
];

/** One page of a list that is asked for by address; two tours stand above it. */
const list = (call: Call, found: Tour[], page: number) => {
  // sort reorders the array it is given, so callers must pass a copy, as the result of filter is;
  // tours.list itself would lose its order for everyone. The two tours on top come from the whole
  // sorted list, so they stay the same from page to page.
  const sorted = found.sort(byPopularity);
  return {
    item: call.page(sorted, 10, page).map(tourRow),
    ad: sorted.slice(0, 2).map((tour) => ({ id: tour.id, productPic: cover(tour, '750x320') })),
  };
};

export function homeEndpoints(op: Operator): void {
  op.on('GET', at.tour + LineHomeUrl, (call, state) => {
    const city = call.segments[0] ?? '';
    const here = state.get(tours).list.filter((tour) => tour.departCity === city);
    // Kept for all cities, because the banner prefers a tour to 三亚 that starts here but otherwise
    // takes the first from anywhere. The stock therefore needs at least one trip through 三亚.
    const byTheSea = state.get(tours).list.filter(through('三亚'));
    return ok({
      data: {
        qlAd: banners(byTheSea.find((tour) => tour.departCity === city) ?? byTheSea[0]!),
        // Nothing starts from some cities, but a journey can be made to order anywhere.
        themes: themes
          .filter(({ fits }) => !fits || here.some(fits))
          .map(({ id, name, icon }) => ({ id, name, iconv2: `/pictures/icon/${icon}.svg` })),
      },
    });
  });

  op.on('GET', at.tour + LineMianList, () =>
    ok({
      data: tiles.map(({ scene, name, below, size }, index) => ({
        imagev2: picture(scene, 'tile', size) + words(`${name}|${below}`),
        level: index + 1,
        name,
      })),
    }),
  );

  op.on('GET', at.tour + LineLevelListUrl, (call, state) => {
    // Numbers count from 1, so id 2 reads tiles[1], the one for 东北冰雪. A number without a tile lets
    // every tour from the city through instead of none.
    const fits = tiles[call.number('id') - 1]?.fits ?? (() => true);
    const found = state.get(tours).list.filter((tour) => tour.departCity === call.text('depart') && fits(tour));
    return ok({ data: list(call, found, call.number('page', 1)) });
  });

  op.on('GET', at.tour + LineThemeListUrl, (call, state) => {
    const [city, id, page] = call.segments;
    // An unknown theme, or one without a test, leaves fits undefined. The optional call below is
    // then falsy for each tour and the list is empty, the opposite of the level list.
    const fits = themes.find((theme) => String(theme.id) === id)?.fits;
    const found = state.get(tours).list.filter((tour) => tour.departCity === city && fits?.(tour));
    return ok({ data: list(call, found, Number(page)) });
  });

  op.on('GET', at.tour + LineThemeNominateListUrl, (call, state) => {
    // The second segment is skipped: whatever theme is asked for, city and popularity alone decide
    // here.
    const [city, , page] = call.segments;
    const found = state.get(tours).list.filter((tour) => tour.departCity === city && tour.popularity > 400);
    return ok({ data: list(call, found, Number(page)) });
  });

  op.onMember('POST', at.main + JiFenOutTimeUrl, (call, state) => {
    // The month named is that of the day 30 days ahead: on 2027-01-12 this is 2027-02-11, so the
    // text says 2027 and 2. Number drops the leading zero.
    const [year, month] = state.clock.day(30).split('-').map(Number);
    const expiring = expiringCoins(call.member);
    return ok({
      data: {
        total: call.member.coins,
        content: `其中 ${expiring} 个将于 ${year} 年 ${month} 月到期，订线路时可直接抵扣`,
      },
    });
  });
}
