/*
 * Writes the long description of a tour from the stock, in one of two forms. The structured form
 * has four sections, and its day plan is built one record per day: the day's number picks the town
 * on the route, and the town gives sights, food, hotel and pictures. The plain form puts the same
 * costs and part of the same notices into titled pages of HTML. Nothing is stored, and the same
 * tour and journey give the same text.
 */
import { picture, place } from './records';
import type { Journey, Tour } from './Tours';

const icon = (name: string) => `/pictures/sign/${name}.svg`;
/**
 * The seed counts up from the one given. Days pass day * 3 and ask for at most three pictures, so
 * no two days share a seed: day 1 has 3, day 2 has 6 to 8, day 3 has 9 and 10.
 */
const photos = (tour: Tour, city: string, count: number, seed: number) =>
  Array.from({ length: count }, (_, index) => ({ url: picture(place(tour, city).scene, seed + index, '640x440') }));

/** A journey goes through its towns one after another and home on the last day. */
const cityOf = ({ trip }: Tour, day: number, days: number) =>
  trip.route[Math.min(trip.route.length - 1, Math.floor(((day - 1) * trip.route.length) / days))]!;

/**
 * The days are those of the journey, not of the trip, so a longer variant spreads the same route
 * over more days.
 */
function dayRecord(tour: Tour, day: number, days: number) {
  const city = cityOf(tour, day, days);
  const { sights, food, stay } = place(tour, city);
  // Day 1 starts from the city of departure; later days start where the day before was spent,
  // which shows whether the traveller moves on.
  const from = day === 1 ? tour.departCity : cityOf(tour, day - 1, days);
  const isLast = day === days;
  // The last day is tested first, as it leads home even when the town stays the same. On the 7-day
  // cruise, day 4 is a full day in 新加坡, day 5 goes on to 普吉岛 and day 7 returns.
  const way = isLast ? `${city}返回${tour.departCity}` : from === city ? `${city}全天游览` : `${from}前往${city}`;
  // Sights repeat in turn when the days outnumber them. A place needs at least one, or there is
  // nothing to take apart here.
  const [sight, about] = sights[day % sights.length]!;
  return {
    day: `第${day}天`,
    traffic: {
      icon: icon(day === 1 || isLast ? 'plane' : 'bus'),
      title: '交通',
      item: { title: way, reminder: day === 1 ? ['请提前两小时到达机场或车站'] : [] },
    },
    scenic: {
      icon: icon('landmark'),
      title: '景点',
      item: isLast
        ? undefined
        : [{ title: sight, description: about, picture: photos(tour, city, [2, 1, 3][day % 3]!, day * 3) }],
    },
    food: {
      icon: icon('utensils'),
      title: '用餐',
      item: [
        {
          title: [
            { name: '早餐', description: day === 1 ? '自理' : '酒店自助' },
            { name: '晚餐', description: isLast ? '自理' : food },
          ],
          picture: [],
        },
      ],
    },
    hotel: {
      icon: icon('bed-double'),
      title: '住宿',
      item: isLast
        ? undefined
        : [
            {
              title: stay,
              description: '高级双床房，含早餐',
              picture: day === 1 ? [{ url: '/pictures/hotel/room-3.svg?size=650x328' }] : [],
            },
          ],
    },
    shopping: {
      icon: icon('shopping-bag'),
      title: '购物',
      item:
        isLast && !tour.trip.tags.includes('无购物')
          ? [
              {
                description: '返程前自由逛街，不强制消费。',
                shopList: [{ title: `${city}特产街`, product: food.split('与')[0], remark: '约 60 分钟' }],
                picture: [],
              },
            ]
          : undefined,
    },
    activity: {
      icon: icon('party-popper'),
      title: '活动',
      item: day === 2 ? [{ title: '同行见面会', description: '领队带大家认识一下，介绍后面的行程。', picture: [] }] : undefined,
    },
  };
}

/**
 * The keys go into the reply as they stand. Using satisfies checks each entry but keeps the keys
 * known by name, so plainText can read departureNotice directly. An empty list still sends its
 * title.
 */
const notices = {
  abroadNotice: ['出境须知', ['护照有效期须在回程后六个月以上。', '签证所需材料由客服逐项告知。']],
  accInfos: ['住宿说明', ['两人一间，单人出行补单房差。']],
  activityArrangment: ['活动安排', []],
  departureNotice: ['出行提醒', ['昼夜温差较大，请带好保暖衣物。', '70 岁以上老人需有家人同行。']],
  diffPrice: ['差价说明', ['节假日与周末价格以日历为准。']],
  mealInfos: ['用餐说明', []],
  orderAttentions: ['预订须知', ['下单后请尽快付款，名额以付款成功为准。']],
  specialTerms: ['特别条款', []],
  suggestionFeedback: ['意见反馈', []],
  tour: ['游览说明', []],
  trafficInfos: ['交通说明', ['航班与车次以出团通知为准。']],
  warmAttention: ['退改说明', ['出发前 7 天以上取消，扣除已出票的交通费用。']],
} satisfies Record<string, [string, string[]]>;

/**
 * Both forms of the text read these two, and the structured one sends the object itself, so its
 * keys are part of the reply.
 */
const costs = {
  costExclude: '单房差、自费项目和个人消费。',
  costLnclude: '往返交通、行程所列住宿与用餐、景点首道大门票、领队与旅行意外险。',
};

/** The journey day by day, in the four sections of a tour's page. */
export function structuredText(tour: Tour, journey: Journey) {
  const { trip, region } = tour;
  const [first = '', ...others] = trip.tags;
  // The second block of pictures shows the second and third towns of the route and is empty for a
  // trip to one town. In the terms, abroadNotice loses its lines, but not its title, in regions
  // that are not abroad.
  return [
    {
      title: '产品特色',
      content: [
        {
          title: `慢慢走的${place(tour).province}`,
          content: `<p>${trip.caption}。${first}，${others.join('，')}，每晚住得安心，清晨不赶早车。</p>`,
          imgs: [{ original_path: picture(place(tour).scene, tour.id, '702x300'), height: 150 }],
        },
        {
          title: '',
          content: '',
          imgs: trip.route.slice(1, 3).map((city, index) => ({
            original_path: picture(place(tour, city).scene, index + 5, '702x300'),
            height: 150,
          })),
        },
      ],
    },
    {
      title: '行程安排',
      content: Array.from({ length: journey.days }, (_, index) => dayRecord(tour, index + 1, journey.days)),
    },
    { title: '费用说明', content: costs },
    {
      title: '预订须知',
      content: Object.fromEntries(
        Object.entries(notices).map(([name, [title, item]]) => [
          name,
          { title, item: name === 'abroadNotice' && !region.abroad ? [] : item },
        ]),
      ),
    },
  ];
}

/** The same as titled pages, for tours whose supplier wrote them so. */
export function plainText(tour: Tour) {
  const { trip } = tour;
  // Sights of all towns in the order of the route; the cruise lists two of 新加坡 and then two of
  // 普吉岛.
  const sights = trip.route.flatMap((city) => place(tour, city).sights);
  return [
    {
      title: '行程亮点',
      content: `<p>${trip.caption}。</p><ul>${sights.map(([name, about]) => `<li><b>${name}</b>：${about}</li>`).join('')}</ul>`,
    },
    {
      title: '费用说明',
      content: `<p><b>包含：</b>${costs.costLnclude}</p><p><b>不包含：</b>${costs.costExclude}</p>`,
    },
    { title: '预订须知', content: notices.departureNotice[1].map((text) => `<p>${text}</p>`).join('') },
  ];
}
