import type { JumpRecord } from '../../../core/navigation/jumpTable';
import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../../core/util/read';

/** One way to book a room. */
export type RatePlan = {
  ratePlanId: Id;
  roomTypeId: Id;
  name: string;
  rpType: number;
  isMemberPrice: boolean;
  /** For card holders alone. */
  needsCard: boolean;
  sourceName: string;
  sourceType: Id;
  changeRule: string;
  /** Rooms left, when there are few; otherwise 0. */
  left: number;
  price: string;
  /** What everybody pays, and what members do. */
  orgTotalRate: string;
  orgVipPrice: string;
  breakFast: string;
  tags: string[];
};

export type RoomType = {
  roomId: Id;
  name: string;
  image: string;
  desc: string;
  tags: string[];
  lowRate: string;
  vipPrice: string;
  pictures: string[];
  /** Bed, area, floor, guests, network, window. */
  facts: string[];
  more: [label: string, text: string][];
  plans: RatePlan[];
};

export type HotelBase = {
  name: string;
  /** Abroad, as its neighbours call it. */
  otherName: string;
  banner: string[];
  starRate: string;
  phone: string;
  /** 0 while nobody has rated it. */
  score: number;
  isRecommend: boolean;
  address: string;
  lat: string;
  lon: string;
  /** For the introduction page, as it came. */
  intro: Json;
  centerBanner: JumpRecord & { url: string };
};

/** `rpType` of plans for card holders; the others are open to all. */
const PlanKind = { memberPrice: 1, ordinaryPrice: 2 };

const readPlan = (row: Json): RatePlan => ({
  ratePlanId: asId(row.ratePlanId),
  roomTypeId: asId(row.roomTypeId),
  name: asText(row.name),
  rpType: asNumber(row.rpType),
  isMemberPrice: asNumber(row.rpType) === PlanKind.memberPrice,
  needsCard: Object.values(PlanKind).includes(asNumber(row.rpType)),
  sourceName: asText(row.sourceName),
  sourceType: asId(row.sourceType),
  changeRule: asText(row.changeRule),
  left: asNumber(row.currentAlloment),
  price: asText(row.price),
  orgTotalRate: asText(row.orgTotalRate),
  orgVipPrice: asText(row.orgVipPrice),
  breakFast: asText(row.breakFast),
  tags: asTexts(row.tags),
});

export function readRoom(row: Json): RoomType {
  const more = asRecord(row.more);
  return {
    roomId: asId(row.roomId),
    name: asText(row.name),
    image: asText(row.image),
    desc: asText(row.desc),
    tags: asTexts(row.tags),
    lowRate: asText(row.lowRate),
    vipPrice: asText(row.vipPrice),
    pictures: asTexts(row.listImage),
    facts: [row.bedType, row.area, row.floor, row.capcity, row.broadNet, row.window].map((fact) => asText(fact)),
    more: [
      ['客房设施：', asText(more.facility)],
      ['浴室：', asText(more.bath)],
      ['饮食饮品：', asText(more.catering)],
      ['媒体科技：', asText(more.media)],
    ],
    plans: asRecords(row.plans).map(readPlan),
  };
}

/** What the order form is to know of the room, beside the hotel and the stay. */
export const chosenRoom = ({ roomId }: RoomType, { roomTypeId, ratePlanId, sourceType, rpType }: RatePlan) => ({
  roomId,
  roomTypeId,
  ratePlanId,
  isFree: 0,
  sourceType,
  rpType,
});

export function readBase(value: unknown): HotelBase {
  const base = asRecord(value);
  const centerBanner = asRecord(base.centerBanner);
  return {
    name: asText(base.name),
    otherName: asText(base.hotelNameEn),
    banner: asTexts(base.banner),
    starRate: asText(base.starRate),
    phone: asText(base.phone),
    score: asNumber(base.score),
    isRecommend: asNumber(base.isRecommend) === 1,
    address: asText(base.address),
    lat: asText(base.googleLat),
    lon: asText(base.googleLon),
    intro: {
      arriveTime: base.arrivalTime,
      departureTime: base.departureTime,
      introEditor: base.introEditor,
      establishmentDate: base.establishmentDate,
      renovationDate: base.renovationDate,
      amenities: base.amenities,
    },
    centerBanner: { ...centerBanner, url: asText(centerBanner.url) },
  };
}
