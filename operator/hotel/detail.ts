/*
 * Builds the detail page of a hotel for the given nights. hotelDetail first drops the rooms that
 * are full, then turns each remaining one into a record with its plans, and offers the recommended
 * and the exchangeable room only if they are among those still open. Prices come from priceOf as
 * averages per night, and availability from roomsLeft, so both follow the chosen nights and the
 * orders in the state.
 */
import { addDays } from '../../src/core/util/days';
import type { State } from '../kernel/state';
import { changeRuleOf, exchangeableRoom, recommendedRoom } from './booking';
import { starNames, type Hotel } from './catalogue';
import { placesNear } from './cities/cities';
import { roomsLeft } from './hotelOrder';
import { priceOf } from './prices';
import { roomsOf, type Plan, type RoomType } from './rooms';

const amenities = (hotel: Hotel) => [
  { title: '网络', icon: '/pictures/icon/wifi.svg', item: ['免费wifi', '客房有线上网'] },
  {
    title: '服务',
    icon: '/pictures/icon/concierge-bell.svg',
    item: ['行李寄存', '叫醒服务', '24小时前台', '洗衣服务', ...(hotel.stars > 3 ? ['礼宾服务', '送餐服务', '接机服务'] : [])],
  },
  ...(hotel.stars > 3
    ? [{ title: '设施', icon: '/pictures/icon/dumbbell.svg', item: ['健身中心', '餐厅', '会议室', '停车场'] }]
    : []),
];

/**
 * Expects left to be at least 1, as hotelDetail filters out the rest. From 1 to 3 the number is
 * sent as it is; anything above becomes 0, so 0 here doesn't mean sold out.
 */
function planRecord(room: RoomType, plan: Plan, nights: string[], left: number, state: State) {
  const own = priceOf(room, plan, nights).average;
  // Plans of rpType 1 are set against the price at factor 1, which gives the page a higher price
  // to compare with if the plan's own factor is lower. For other plans both prices are the same.
  const full = priceOf(room, plan.rpType === 1 ? { factor: 1 } : plan, nights).average;
  return {
    ratePlanId: plan.id,
    roomTypeId: room.id,
    name: plan.name,
    rpType: plan.rpType,
    sourceName: plan.sourceName,
    sourceType: 1,
    changeRule: changeRuleOf(plan, nights, state),
    currentAlloment: left <= 3 ? left : 0,
    price: own,
    tags: plan.tags,
    breakFast: plan.breakfast ? '含双早' : '不含早',
    orgTotalRate: full,
    orgVipPrice: own,
    curTotal: own * nights.length,
    discountPrice: plan.rpType ? 30 : 0,
  };
}

/** A room type with its plans, as every detail page of ordinary rooms reads it. */
function roomRecord(room: RoomType, nights: string[], left: number, state: State) {
  const { hotel } = room;
  // The first plan counts as the member's, so the order of room.plans matters. A room without
  // plans shows the price at factor 1 twice.
  const [member] = room.plans;
  // Floors are derived from the room id and stay the same between calls: id 12 gives 3 + 2 and 12
  // + 5, so "5-17 层".
  return {
    roomId: room.id,
    name: room.name,
    image: room.picture,
    desc: `${room.area} 平米，${room.bed}，${room.desc}`,
    tags: room.tags,
    lowRate: priceOf(room, { factor: 1 }, nights).average,
    vipPrice: priceOf(room, member ?? { factor: 1 }, nights).average,
    listImage: [room.picture, `/pictures/hotel/room-${room.id + 1}.svg`, `/pictures/hotel/lobby-${hotel.id}.svg`],
    bedType: room.bed,
    area: `${room.area} 平米`,
    floor: `${3 + (room.id % 5)}-${12 + (room.id % 7)} 层`,
    capcity: room.factor > 1.5 ? '最多住 3 人' : '最多住 2 人',
    broadNet: '免费宽带与wifi',
    window: '有窗',
    more: {
      facility: '空调、保险箱、写字桌、遮光窗帘',
      bath: room.factor > 1.2 ? '独立浴缸、淋浴、吹风机' : '淋浴、吹风机、洗漱用品',
      catering: '电热水壶、免费瓶装水、迷你吧',
      media: '液晶电视、投屏',
    },
    plans: room.plans.map((plan) => planRecord(room, plan, nights, left, state)),
  };
}

/** Each hotel's page leads to another way to find a room. A link names no city, so lists of one city stay in the first. */
function bannerOf(hotel: Hotel, nights: string[]) {
  // Each row is picture, text and path. The end date is the day after the last night, so nights
  // must hold at least one day.
  const banners = [
    ['suitcase-4', '捷旅特价房|周末住店低至六折', `jieLv?startDate=${nights[0]}&endDate=${addDays(nights.at(-1)!, 1)}`],
    ['lamp-1', '钟点房|午休四小时 现订现住', 'hotelHourList'],
    ['sofa-2', '会员三折房|提前四天 一晚三折', 'discountHotelList?typeId=34'],
    ['bag-3', '500元折扣券|好酒店 一晚立减五百', 'discountHotelList?typeId=33'],
  ];
  // Outside 北京 two of the four rows remain, those whose path starts with "discount".
  const fitting = hotel.city.title === '北京' ? banners : banners.filter(([, , path]) => path!.startsWith('discount'));
  // The id picks the row, so a hotel keeps its banner: id 5 gets lamp-1 in 北京 (5 % 4 = 1) and
  // bag-3 elsewhere (5 % 2 = 1).
  const [seed, text, path] = fitting[hotel.id % fitting.length]!;
  return { id: 1, url: `/pictures/banner/${seed}.svg?text=${text}&size=750x320`, path: `router://${path}` };
}

export function hotelDetail(hotel: Hotel, nights: string[], state: State) {
  // roomsLeft takes the tightest night, so a room full on one night of the stay is missing
  // altogether.
  const open = roomsOf(hotel)
    .map((room) => ({ room, left: roomsLeft(room, nights, state) }))
    .filter(({ left }) => left > 0);
  const isOpen = (wanted: RoomType) => open.some(({ room }) => room.id === wanted.id);
  const recommended = recommendedRoom(hotel);
  const [member] = recommended?.plans ?? [];
  const free = exchangeableRoom(hotel);
  // Needs a recommended room, its first plan and a vacancy; failing one, samRatePlan is an empty
  // object. Its price lies 20 below that plan's average.
  const recommendable = recommended && member && isOpen(recommended);
  return {
    base: {
      name: hotel.name,
      banner: hotel.pictures.map((picture) => `${picture}?size=750x563`),
      starRate: starNames[hotel.stars],
      phone: `400-${8_400_000 + hotel.id * 37}`,
      score: hotel.score,
      isRecommend: hotel.score >= 4.6 ? 1 : 0,
      address: hotel.address,
      googleLat: hotel.at[0],
      googleLon: hotel.at[1],
      arrivalTime: '14:00 以后',
      departureTime: '12:00 以前',
      introEditor: `${hotel.name}位于${hotel.zone.title}，步行可到${placesNear(hotel.zone)[0] ?? '商圈中心'}。客房安静明亮，配备舒适床品和免费wifi，前台全天为您服务。`,
      establishmentDate: `${2008 + (hotel.id % 12)}-06`,
      renovationDate: `${2021 + (hotel.id % 5)}-03`,
      amenities: amenities(hotel),
      isHasLaundry: hotel.stars > 3 ? '免费洗衣' : undefined,
      centerBanner: bannerOf(hotel, nights),
    },
    ratePlan: open.map(({ room, left }) => roomRecord(room, nights, left, state)),
    samRatePlan: recommendable
      ? {
          image: recommended.picture,
          name: recommended.name,
          changeRule: changeRuleOf(member, nights, state),
          desc: '会员专享，含双人早餐',
          tags: ['含双早', '行政酒廊'],
          price: priceOf(recommended, member, nights).average - 20,
        }
      : {},
    free: free && isOpen(free) ? { name: free.name, roomTypeId: free.id } : {},
  };
}
