import { asId, asRecords, asText, type Id } from '../../core/util/read';

/** A room for some hours of a day. */
export type HourPlan = {
  roomTypeId: Id;
  ratePlanId: Id;
  roomId: Id;
  name: string;
  /** How many hours. */
  stayTime: string;
  /** Between which hours of the day. */
  duringTime: string;
  bedType: string;
  orgTotalRate: string;
  vipPrice: string;
  image: string;
};

export const readHourPlans = (rows: unknown): HourPlan[] =>
  asRecords(rows).map((row) => ({
    roomTypeId: asId(row.roomTypeId),
    ratePlanId: asId(row.ratePlanId),
    roomId: asId(row.roomId),
    name: asText(row.name),
    stayTime: asText(row.stayTime),
    duringTime: asText(row.duringTime),
    bedType: asText(row.bedType),
    orgTotalRate: asText(row.orgTotalRate),
    vipPrice: asText(row.vipPrice),
    image: asText(row.image),
  }));
