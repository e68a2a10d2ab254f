import type { Day } from '../../core/util/days';
import { asId, asNumber, asText, type Id, type Json } from '../../core/util/read';

/** One date of a tour, with its prices and places left. */
export type DepartureStock = {
  stockId: Id;
  productId: Id;
  journeyId: Id;
  /** "yyyy-MM-dd" */
  departDate: string;
  adultPrice: number;
  /** 0: the date takes no children. */
  childPrice: number;
  /** For an odd number of adults, once. */
  roomChargePrice: number;
  /** What members pay. */
  discounts: number;
  stockNum: number;
  /** Without the year, as it is shown. */
  month: string;
  /** What coins take off, in words and in coins. */
  deduction: string;
  deductionPrice: number;
  /** How many stamps buy it. */
  chapter: number;
};

export const readDeparture = (row: Json): DepartureStock => ({
  stockId: asId(row.stockId),
  productId: asId(row.productId),
  journeyId: asId(row.journeyId),
  departDate: asText(row.departDate),
  adultPrice: asNumber(row.adultPrice),
  childPrice: asNumber(row.childPrice),
  roomChargePrice: asNumber(row.roomChargePrice),
  discounts: asNumber(row.discounts),
  stockNum: asNumber(row.stockNum),
  month: asText(row.month),
  deduction: asText(row.deduction),
  deductionPrice: asNumber(row.deductionPrice),
  chapter: asNumber(row.chapter),
});

/**
 * What a tour's page hands to the booking pages, which pass it on. Lines that an expert leads (`isLeader` 1) name the
 * expert, and have neither member offers nor journeys.
 */
export type LineBookingContext = {
  selectedItem?: DepartureStock;
  /** In place of `selectedItem`, where only the day is known. */
  day?: Day;
  productId?: Id;
  productName?: string;
  duration?: number;
  /** Where the bus stops: "departBusInfo" lists the stops. */
  departInfo?: Json;
  deductionPrice?: number;
  isLeader?: 0 | 1;
  isMember?: number;
  journeyId?: Id;
  chapter?: number;
  /** `available`: the stamps that the member holds. */
  memberLevelInfo?: Json;
  info?: Json;
  lineId?: Id;
  leaderId?: Id;
};
