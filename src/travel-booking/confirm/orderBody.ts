import type { DepartureStock } from '../../travel/shared/booking';
import { asText, type Id, type Json } from '../../core/util/read';
import { boardingText } from '../shared/boardingPoint';
import type { Tourist } from '../shared/tourist';
import { tourPrice } from '../shared/tourPrice';
import type { LinkMan, Trip } from '../shared/trip';

export type Booking = Trip & {
  dayNum: number;
  adultOutManArray: readonly Tourist[];
  childrenOutManArray: readonly Tourist[];
  linkMan: LinkMan;
  item: Json;
  couponId: Id;
  mcid: Id;
  typeid: Id;
};

type Deduction = { payable: number; useCoins: boolean; useStamps: boolean; stamps?: number };

const wholeNumber = (id: Id) => parseInt(asText(id), 10);

export function orderBody(departure: DepartureStock, booking: Booking, deduction: Deduction) {
  const { adultCount, childrenCount, linkMan, adultOutManArray, childrenOutManArray, couponId } = booking;
  return {
    stockId: departure.stockId,
    productId: wholeNumber(departure.productId),
    journeyId: wholeNumber(departure.journeyId),
    stockData: departure.departDate,
    totalPrice: tourPrice(departure, booking) / 100,
    actualPrice: deduction.payable / 100,
    productAdultPrice: departure.adultPrice,
    productChildrenPrice: childrenCount > 0 ? departure.childPrice : 0,
    adultNum: adultCount,
    childrenNum: childrenCount,
    roomChargePrice: departure.roomChargePrice,
    contactsName: linkMan.name,
    contactsTel: Number(linkMan.phone.replace(/\s/g, '')),
    contactsEmail: linkMan.email,
    touristIds: [...adultOutManArray, ...childrenOutManArray].map(({ touristId }) => touristId),
    deductionPrice: booking.deductionPrice,
    isDeduction: deduction.useCoins ? 1 : 0,
    departBusInfo: boardingText(booking.item),
    isCoupon: Number(couponId) === 0 ? 0 : 1,
    couponId,
    couponMcid: booking.mcid,
    couponTypeid: booking.typeid,
    isChapter: deduction.useStamps ? 1 : 0,
    chapterNum: deduction.stamps,
  };
}

/** For a tour that an expert leads. */
export function expertOrderBody(body: ReturnType<typeof orderBody>, { title, leaderId }: Booking) {
  const { adultNum, productAdultPrice, productId, stockId, contactsName } = body;
  const { contactsTel, totalPrice, stockData, touristIds, contactsEmail } = body;
  return {
    adultNum,
    productAdultPrice,
    productId,
    stockId,
    contactsName,
    contactsTel,
    totalPrice,
    stockData,
    touristIds,
    contactsEmail,
    productName: title,
    supplier_id: leaderId,
  };
}
