import { param, type ParamValues } from '../../core/screen/params';
import { asId, asRecord } from '../../core/util/read';
import { readDeparture, type DepartureStock } from '../../travel/shared/booking';

/** A date that can be booked; links bring none. */
export function departureParam(value: unknown): DepartureStock | undefined {
  const departure = readDeparture(asRecord(value));
  return departure.stockId === '' ? undefined : departure;
}

/** What every page of a booking hands to the next. */
export const tripParams = {
  outDate: departureParam,
  title: param.text(),
  adultCount: param.number(),
  childrenCount: param.number(),
  /** Coins that the member may use. */
  deductionPrice: param.number(),
  /** 1: led by an expert, with neither children nor deductions. */
  isLeader: param.number(),
  leaderId: asId,
  /** `available`: the stamps that the member holds. */
  memberLevelInfo: asRecord,
  info: asRecord,
};

export type Trip = ParamValues<typeof tripParams>;

/** Whom to call about the order. */
export type LinkMan = Record<'name' | 'phone' | 'email', string>;

export const noDeparture = '请选择出行日期';
