/*
 * Derives the rooms and plans of a hotel from fixed tables instead of storing them. The stars
 * decide which kinds a hotel has, the place in the list gives the room its id and its choice of
 * plans, and the factors are later multiplied by the hotel's price in priceOf. Since rooms are
 * built anew on each call, they are to be compared by id, not as objects.
 */
import { hash } from '../pictures/palette';
import type { Hotel } from './catalogue';

export interface Plan {
  id: string;
  name: string;
  /** 1 a member price, 2 an ordinary plan for card holders, 0 for everybody. */
  rpType: 0 | 1 | 2;
  /** Against the plainest plan of the room. */
  factor: number;
  breakfast: boolean;
  sourceName: string;
  changeRule: string;
  tags: string[];
}

/**
 * Its factor works together with the plan's: a hotel price of 500 with 1.32 and 0.92 makes 607.2,
 * so 607 for a night without the weekend surcharge.
 */
export interface RoomType {
  id: number;
  hotel: Hotel;
  name: string;
  bed: string;
  area: number;
  factor: number;
  desc: string;
  tags: string[];
  picture: string;
  plans: Plan[];
}

/**
 * Ordered by leastStars, so fewer stars cut kinds off at the end and a kind keeps its index, and
 * with it its id, in every hotel. The plain room stands first because lowestPrices takes the first
 * as the cheapest.
 */
const kinds = [
  {
    name: '高级大床房',
    bed: '一张 1.8 米大床',
    area: 28,
    factor: 1,
    desc: '有窗，可看城市街景',
    tags: ['有窗', '免费wifi'],
    leastStars: 1,
  },
  {
    name: '标准双床房',
    bed: '两张 1.2 米单人床',
    area: 30,
    factor: 1.08,
    desc: '安静楼层，带写字桌',
    tags: ['双床', '免费wifi'],
    leastStars: 1,
  },
  {
    name: '景观大床房',
    bed: '一张 2 米大床',
    area: 38,
    factor: 1.32,
    desc: '高楼层，落地窗景观开阔',
    tags: ['景观', '浴缸'],
    leastStars: 3,
  },
  {
    name: '亲子家庭套房（含儿童帐篷）',
    bed: '一张大床和一张儿童床',
    area: 58,
    factor: 1.9,
    desc: '客厅与卧室分开，两间浴室',
    tags: ['亲子', '浴缸'],
    leastStars: 4,
  },
];

/** How plans say that they are never given back. */
export const finalSale = '不可取消';

/**
 * The member plan must stay first: lowestPrices reads the card holder's price from the first plan.
 */
const plans: Omit<Plan, 'id'>[] = [
  {
    name: '会员专享，含双份早餐',
    rpType: 1,
    factor: 0.92,
    breakfast: true,
    sourceName: '',
    changeRule: '限时取消',
    tags: ['会员立减', '含双早'],
  },
  { name: '不含早餐', rpType: 0, factor: 1, breakfast: false, sourceName: '酒店直供', changeRule: '限时取消', tags: ['在线付'] },
  {
    name: '含双份早餐',
    rpType: 0,
    factor: 1.12,
    breakfast: true,
    sourceName: '酒店直供',
    changeRule: '限时取消',
    tags: ['含双早'],
  },
];
export const lateLeave = '延迟退房';
const longStay: Omit<Plan, 'id'> = {
  name: `持卡礼遇，含早餐与${lateLeave}`,
  rpType: 2,
  factor: 1.05,
  breakfast: true,
  sourceName: '会员中心',
  changeRule: finalSale,
  tags: [lateLeave],
};

export function roomsOf(hotel: Hotel): RoomType[] {
  return kinds
    .filter(({ leastStars }) => hotel.stars >= leastStars)
    .map((kind, index) => {
      // Hotel 12 gets 121 for its first room and 124 for its fourth; the single last digit leaves
      // space for nine kinds.
      const id = hotel.id * 10 + index + 1;
      // The first room has all three plans, the third has these and longStay, and the second and
      // fourth have the first two.
      const offered = index === 2 ? [...plans, longStay] : plans.slice(0, index === 0 ? 3 : 2);
      return {
        ...kind,
        id,
        hotel,
        picture: `/pictures/hotel/${kind.name.includes('双床') ? 'twin' : 'room'}-${id}.svg`,
        plans: offered.map((plan, number) => ({ ...plan, id: `${id}-${number + 1}` })),
      };
    });
}

export function findRoom(hotel: Hotel, roomId: number): RoomType | undefined {
  return roomsOf(hotel).find(({ id }) => id === roomId);
}

/** Rooms that the hotel has for a night, before any of this server's orders. */
export function allotment({ hotel, id }: RoomType, night: string): number {
  // Computed from room and night, so nothing is stored: a hash of 13 leaves 5, which makes 7
  // rooms.
  return hotel.full ? 0 : 2 + (hash(`${id} ${night}`) % 8);
}
