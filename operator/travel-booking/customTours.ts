/*
 * Holds the example journeys that the custom tour pages show. Each is built by tour, which takes
 * what differs and derives the rest from the id and the cities. The list is fixed data, and
 * customEndpoints only reads it.
 */
import type { Scene } from '../travel/stock/region';

/** A journey that was made to order, as an example. */
export interface CustomTour {
  id: number;
  scene: Scene;
  type: '私人定制' | '企业定制';
  from: string;
  to: string;
  title: string;
  /**
   * Must hold the length as digits, a space and 日, since customEndpoints reads the travel days
   * from it.
   */
  about: string;
  people: number;
  satisfaction: string;
  price: number;
  saved: number;
  tags: string[];
  cities: string[];
  traffic: string;
  stay: string;
  sights: string;
  /**
   * One pair for each day shown, in order.
   */
  days: [title: string, text: string][];
}

/**
 * The fields in more are spread last, so they win over the defaults. Satisfaction stays between
 * 94% and 99%: id 1 gives 95%, id 6 gives 94%. Sights and days get one entry per city.
 */
const tour = (
  id: number,
  scene: Scene,
  [from, to]: [string, string],
  [title, about]: [string, string],
  [price, saved, people]: [number, number, number],
  cities: string[],
  more: Partial<CustomTour> = {},
): CustomTour => ({
  id,
  scene,
  from,
  to,
  title,
  about,
  price,
  saved,
  people,
  cities,
  type: '私人定制',
  satisfaction: `${94 + (id % 6)}%`,
  tags: ['专车接送', '不赶早', '专属管家'],
  traffic: '高铁往返，当地商务车',
  stay: '四星级或同级民宿',
  sights: cities.map((city) => `${city}老城`).join('、'),
  days: cities.map((city, index) => [
    `第${index + 1}天 ${city}`,
    `管家在${city}接站，上午慢慢走老城，午后自由活动，晚上品尝当地家常菜。`,
  ]),
  ...more,
});

/**
 * Ids must differ, as the detail route takes the first match.
 */
export const customTours: CustomTour[] = [
  tour(
    1,
    'town',
    ['上海', '江南'],
    ['三代同游江南水乡，把节奏放慢一半', '乌镇 · 西塘 · 杭州 5 日，全程商务车'],
    [1880, 320, 6],
    ['乌镇', '西塘', '杭州'],
  ),
  tour(
    2,
    'mountain',
    ['北京', '云南'],
    ['雪山脚下的求婚计划', '丽江 · 香格里拉 6 日，摄影师跟拍'],
    [4680, 560, 2],
    ['丽江', '香格里拉'],
  ),
  tour(3, 'sea', ['广州', '海南'], ['四十人的海边年会', '三亚 4 日，会场与沙滩晚宴一并安排'], [2980, 800, 42], ['三亚', '陵水'], {
    type: '企业定制',
    tags: ['会场布置', '团队活动', '专属管家'],
  }),
  tour(
    4,
    'desert',
    ['西安', '甘肃'],
    ['带孩子看星星的沙漠营地', '敦煌 · 张掖 7 日，天文老师同行'],
    [5280, 420, 4],
    ['敦煌', '张掖'],
  ),
  tour(
    5,
    'snow',
    ['北京', '黑龙江'],
    ['第一次滑雪，慢慢学', '哈尔滨 · 亚布力 5 日，一对二教练'],
    [3660, 300, 3],
    ['哈尔滨', '亚布力'],
  ),
  tour(
    6,
    'lake',
    ['成都', '青海'],
    ['青海湖骑行，老友重聚', '西宁 · 青海湖 5 日，后勤车随行'],
    [3280, 260, 8],
    ['西宁', '青海湖'],
  ),
];
