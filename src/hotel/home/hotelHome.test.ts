/*
 * Checks how the home page model joins the guest's location, their own choices and the clock. Most
 * cases call locate directly with a place and compare the city, stay and coordinates that follow.
 * Where order matters, the operator holds back an answer until the test releases it. Screens
 * opened by the model are read from the top of the stack, and their callbacks are called as those
 * screens would.
 */
import { stopClockAt } from '../../../test/clock';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { HotelHomeModel } from './HotelHomeModel';

/**
 * Months count from 0, so 11 is December. Noon is well clear of the early hour at which the hotel
 * night changes.
 */
const noon = new Date(2026, 11, 25, 12);
stopClockAt(noon);

function setUp() {
  const app = createTestApp();
  const model = new HotelHomeModel(app.openScreen('newHotel'));
  // A function, because the top of the stack changes during a test.
  const opened = () => app.stack.top;
  return { ...app, model, opened };
}
/**
 * Coordinates and street are the same for each city, so the name alone decides which city is
 * found.
 */
const place = (city: string) => ({ city, latitude: 30.2, longitude: 120.1, address: '文三路 90 号' });

// 杭州 lies in region 0 and starts on the 25th, the current day. The other two start on the 26th,
// and the unknown 火星 falls back to 曼谷.
test.each([
  ['杭州市', '国内', { id: 17, title: '杭州', isGat: 0 }, '2026-12-25'],
  ['香港特别行政区', '港澳台', { id: 16_064, title: '香港', isGat: 1 }, '2026-12-26'],
  ['火星', 'where there are no hotels', { id: 1, title: '曼谷', isGat: 2 }, '2026-12-26'],
])('being in %s chooses %s', async (name, _region, city, from) => {
  const { model } = setUp();
  await model.locate(place(name));
  expect(model.address).toEqual(city);
  expect(model.stay.from).toBe(from);
});

test('the later of two places wins, and no answer changes nothing', async () => {
  const { model, operator } = setUp();
  // Holds the answer for 上海 while 杭州 is asked for and answered, so the older reply arrives last.
  const release = operator.switches.hold('getCityCode');
  const slow = model.locate(place('上海市'));
  await model.locate(place('杭州市'));
  release();
  await slow;
  expect(model.address.title).toBe('杭州');
  operator.switches.set('getCityCode', { offline: true });
  await model.locate(place('上海市'));
  expect(model.address.title).toBe('杭州');
});

test('a place that is found late leaves the tab that was chosen meanwhile', async () => {
  const { model, operator } = setUp();
  const release = operator.switches.hold('getCityCode');
  const slow = model.locate(place('杭州市'));
  // The tab changes while the answer is still held. The found city must not take over the page,
  // but "here" has to know it afterwards.
  model.onChangeTabTap(2);
  release();
  await slow;
  expect(model.address.title).toBe('曼谷');
  model.showLocationDetail();
  expect(model.address.title).toBe('杭州');
});

test('a guest who is found again keeps the city and the days that they chose', async () => {
  const { model, stack } = setUp();
  const stay = { from: '2026-12-30', to: '2027-01-02' };
  model.days.confirmDate(stay);
  await model.locate(place('上海市'));
  expect(model).toMatchObject({ address: { title: '上海' }, stay });
  model.chooseCity();
  (stack.top.params as { setAddress: (city: object) => void }).setAddress({ id: 17, title: '杭州', isGat: 0 });
  // Choosing a city brought back its usual stay, so the days are picked again before the next
  // location arrives.
  model.days.confirmDate(stay);
  await model.locate(place('上海市'));
  // The empty coordinates show that the new location did not touch the place of a chosen city
  // either.
  expect(model).toMatchObject({ address: { title: '杭州' }, stay, place: { lat: '', lang: '' } });
});

test('"here" needs a known city, and lasts until another is chosen', async () => {
  const { model } = setUp();
  model.showLocationDetail();
  expect(model.isShowAddress).toBe(false);
  await model.locate(place('杭州市'));
  // Moves to another region first, so that "here" has to bring back region 0 as well as the
  // street.
  model.onChangeTabTap(1);
  model.showLocationDetail();
  expect(model).toMatchObject({ isShowAddress: true, region: 0, place: { lat: 30.2, lang: 120.1 } });
  model.onChangeTabTap(2);
  expect(model).toMatchObject({ isShowAddress: false, place: { lat: '', lang: '' } });
});

test('a search hands over all that was chosen; abroad it opens the list of its own', async () => {
  const { model, opened, stack } = setUp();
  model.days.confirmDate({ from: '2026-12-30', to: '2027-01-02' });
  model.priceStars.choose({ lowRate: 150, highRate: 300, starRate: '4,1' });
  expect(model.starLevelText).toBe('￥150-￥300/四星高档,经济');
  model.searchHotelList(4);
  expect(opened()).toMatchObject({
    id: 'hotelList',
    params: { startDate: '2026-12-30', endDate: '2027-01-02', lowRate: 150, highRate: 300, starRate: '4,1', openType: 4 },
  });
  stack.back();
  model.onChangeTabTap(2);
  model.searchHotelList();
  // The stay from the 30th is gone: changing the tab brought the usual one, which abroad begins
  // tomorrow, on the 26th.
  expect(opened()).toMatchObject({ id: 'overSeaHotelList', params: { address: { title: '曼谷' }, startDate: '2026-12-26' } });
});

test('another city forgets the keyword, and its area may follow', () => {
  const { model, opened } = setUp();
  model.keyword = '故宫';
  model.chooseCity();
  const { setAddress, setTradingArea } = opened().params as never as {
    setAddress: (city: object) => void;
    setTradingArea: (area: object) => void;
  };
  setAddress({ id: 16_065, title: '澳门', isGat: 1 });
  expect(model).toMatchObject({ region: 1, keyword: '' });
  // The area comes after the city, as setAddress clears the keyword.
  setTradingArea({ title: '大三巴' });
  expect(model.keyword).toBe('大三巴');
});

test('left open over the night, the search goes on with a stay that can be had', () => {
  const { model } = setUp();
  model.start();
  // The clock goes from 5:58 to 5:59, when the night of the 25th still counts, and then to 6:01,
  // when the stay has moved on to the 26th.
  jest.setSystemTime(new Date(2026, 11, 26, 5, 58));
  jest.advanceTimersByTime(60_000);
  expect(model.stay.from).toBe('2026-12-25');
  jest.advanceTimersByTime(120_000);
  expect(model.stay).toEqual({ from: '2026-12-26', to: '2026-12-27' });
});

test('the page brings its banners and leads to the guide', async () => {
  const { model, opened } = setUp();
  // Tapped before the ads have loaded, the guide has no id and the page stays where it is.
  model.onStrategyTap();
  expect(opened().id).toBe('newHotel');
  model.start();
  await until(() => model.ads.state === 'ready');
  model.onStrategyTap();
  expect(opened()).toMatchObject({ id: 'webView', params: { id: 501 } });
});
