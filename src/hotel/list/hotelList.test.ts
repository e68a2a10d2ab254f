import { stopClockAt } from '../../../test/clock';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { HotelListModel, type HotelListParams } from './HotelListModel';
import { tabsOf } from './tabs';

stopClockAt(new Date(2026, 11, 25, 12));

const opened: HotelListParams = {
  address: { id: 1, title: '北京', isGat: 0 },
  stay: { from: '2026-12-28', to: '2026-12-30' },
  keyword: '',
  lat: 39.9,
  lang: 116.4,
  priceStars: { lowRate: 0, highRate: 10_000_000, starRate: '' },
  hotelBrandId: '',
  street: '',
  openType: 0,
};

async function setUp(params: Partial<HotelListParams> = {}) {
  const app = createTestApp();
  const model = new HotelListModel(app.openScreen('hotelList'), { ...opened, ...params });
  model.start();
  const settled = () => until(() => !model.search.pager.refreshing && model.search.pager.state !== 'loading');
  await settled();
  const asked = () => app.operator.callsTo('hotel/list').at(-1)?.body;
  return { ...app, model, settled, asked };
}

test('every wish travels, under the names and in the order that the server knows', async () => {
  const { model, asked, settled } = await setUp({ keyword: '酒店' });
  model.search.filters.choose({ lowRate: 0, highRate: 10_000_000, starRate: '5,1', sort: 'RateDesc' });
  model.search.filters.toggle('more');
  model.onOptionTap('brands', 3);
  model.onOptionTap('facilities', 1);
  model.onOptionTap('facilities', 16);
  model.search.filters.confirm();
  model.onPromotionTap('LongStayBooking');
  model.onPromotionTap('LastMinuteSale');
  model.onPlaceTap('距离', { id: 20, title: '20公里内' });
  await settled();
  expect(Object.entries(asked() ?? {})).toEqual(
    Object.entries({
      cityCode: 1,
      arrivalDate: '2026-12-28',
      departureDate: '2026-12-30',
      keyword: '酒店',
      lat: 39.9,
      lng: 116.4,
      page: 1,
      sort: 'RateDesc',
      brandId: 3,
      starRate: '5,1',
      lowRate: 0,
      highRate: 10_000_000,
      memberId: 0,
      distance: 20,
      theme: '',
      promotion: 'LastMinuteSale,LongStayBooking',
      facilities: '1,16',
      districtId: 0,
      version: 1,
      source: 1,
    }),
  );
  expect(tabsOf(model.search.filters.chosen, model.search.keyword, model.brands.value).map(({ title }) => title)).toEqual([
    '价格 高到低',
    '五星豪华,经济',
    '20公里内',
    expect.stringContaining('免费wifi,行李寄存'),
  ]);
});

test('pages follow until the last; a failed refresh keeps what is shown and goes on from there', async () => {
  const { model, operator, HUD } = await setUp();
  expect(HUD.text).toBe('北京共30家');
  operator.switches.set('hotel/list', { offline: true }, { times: 1 });
  await model.search.pager.refresh();
  await model.search.pager.loadMore();
  await model.search.pager.loadMore();
  await model.search.pager.loadMore();
  expect(model.search.pager).toMatchObject({ hasMore: false, state: 'ready' });
  expect(operator.callsTo('hotel/list').map(({ body }) => body.page)).toEqual([1, 2, 3]);
  expect(new Set(model.search.pager.rows.map(({ hotelId }) => hotelId)).size).toBe(27);
});

test('of a city and its area, handed over one after the other, the area is searched', async () => {
  const { model, stack, settled, asked } = await setUp();
  const placeTab = () => tabsOf(model.search.filters.chosen, model.search.keyword)[2]?.title;
  model.onPlaceTap('行政区', { id: 1, title: '东城区' });
  expect(placeTab()).toBe('东城区');
  model.chooseCity();
  const pick = stack.top.params as never as { setAddress: (city: object) => void; setTradingArea: (area: object) => void };
  pick.setAddress({ id: 17, title: '杭州', isGat: 0 });
  pick.setTradingArea({ title: '钱江新城' });
  await settled();
  expect(placeTab()).toBe('区域位置');
  expect(asked()).toMatchObject({ cityCode: 17, keyword: '钱江新城', lat: '', lng: '', page: 1 });
  expect(model.search.pager.rows.map(({ businessZone }) => businessZone)).toEqual(['钱江新城', '钱江新城']);
  await until(() => model.districts.state === 'ready');
  expect(model.districts.value?.[1]?.places.map(({ title }) => title)).toContain('上城区');
});

test('a search without hotels is empty, not failed; a fourth choice and a full hotel are refused', async () => {
  const { model, HUD, stack, settled } = await setUp({ keyword: '火星' });
  expect(model.search.pager).toMatchObject({ state: 'ready', rows: [] });
  [1, 2, 3, 4].forEach((id) => model.onOptionTap('brands', id));
  expect(HUD.text).toBe('最多可选三项');
  expect(model.search.filters.marked.brands).toEqual([1, 2, 3]);
  model.search.clear();
  await settled();
  await model.search.pager.loadMore();
  const full = model.search.pager.rows.find(({ isSellOut }) => isSellOut)!;
  model.onItemTap(full);
  expect(HUD.text).toBe('该酒店已售罄');
  expect(stack.top.id).toBe('hotelList');
});

test('asked for the map, the list turns once its hotels are there', async () => {
  const { model, settled } = await setUp({ openType: 4 });
  expect(model.search.isMap).toBe(true);
  model.search.turn();
  void model.search.pager.load();
  await settled();
  expect(model.search.isMap).toBe(false);
});
