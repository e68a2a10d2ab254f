import type { Member } from '../people/member';
import { stampWorth } from './members';
import type { Scene } from './stock/region';
import type { Departure } from './departures';
import type { FoundDeparture, Tour } from './Tours';

export const picture = (scene: Scene, seed: string | number, size = '') =>
  `/pictures/tour/${scene}-${seed}.svg${size && `?size=${size}`}`;

export const place = (tour: Tour, city = tour.trip.route[0] ?? '') => tour.region.places[city]!;
export const cover = (tour: Tour, size?: string) => picture(place(tour).scene, tour.id, size);
export const destination = (tour: Tour) => tour.trip.route[0] ?? '';

/** What a member sends to friends, in their own name. */
export const poster = (tour: Tour, sender?: Member) => {
  const words = [tour.trip.name, tour.trip.caption, tour.price, sender?.nickName ?? ''].join('|');
  return `/pictures/tourPoster/${place(tour).scene}-${Math.floor(tour.id / 10)}.svg?text=${encodeURIComponent(words)}`;
};

/** Coins that a member may spend on a tour, each worth a yuan. They make the member price. */
export const coinsFor = (tour: Tour) => (tour.trip.category === '自由行' ? 0 : Math.min(300, Math.floor(tour.price / 240) * 20));
const offerOf = (coins: number) => (coins > 0 ? `每单币抵${coins}元` : '');

/** A row of the tour host's lists. */
export const tourRow = (tour: Tour) => ({
  id: tour.id,
  productPic: cover(tour, '400x400'),
  productName: tour.trip.name,
  productNameCaption: tour.trip.caption,
  departName: tour.departCity,
  destName: place(tour).province,
  destCityName: destination(tour),
  destProvinceName: place(tour).province,
  supplierName: tour.region.supplier,
  brandName: tour.trip.category,
  categorySecondName: tour.trip.category,
  code: tour.code,
  price: tour.price,
  deductionMsg: offerOf(coinsFor(tour)),
});

/** The same on the main host. */
export const legacyRow = (tour: Tour) => ({
  id: tour.id,
  linepic: cover(tour, '710x256'),
  linename: `${tour.trip.name} ${tour.trip.caption}`,
  lineleavecity: tour.departCity,
  lineaimcity: destination(tour),
  supplier_name: tour.region.supplier,
  product_code: tour.code,
  deduction: offerOf(coinsFor(tour)),
  discount_info: tour.trip.tags[0] ?? '',
  price: tour.price,
});

/** One date of a journey, as every page of a booking reads it. Nobody pays with coins where an expert leads. */
export const departureRecord = ({ tour, journey, departure }: FoundDeparture, coins = coinsFor(tour)) => ({
  stockId: departure.id,
  productId: String(tour.id),
  journeyId: String(journey.id),
  departDate: departure.day,
  month: departure.day.slice(5),
  adultPrice: departure.adult,
  childPrice: departure.child,
  roomChargePrice: departure.room,
  discounts: departure.adult - coins,
  stockNum: departure.left,
  deduction: offerOf(coins),
  deductionPrice: coins,
  chapter: stampsFor(departure),
});

/** As the booking counts them for one adult. */
const stampsFor = (departure: Departure) => Math.floor(departure.adult / stampWorth) + 1;

const stops: Record<string, [string, string][]> = {
  北京: [
    ['06:30', '北京南站北广场'],
    ['07:10', '天通苑北地铁站 B 口'],
  ],
  上海: [['07:00', '上海体育馆 3 号门']],
};

/** Where the bus to the airport or station stops. */
export const departInfo = (tour: Tour) => ({
  departBusInfo: (stops[tour.departCity] ?? []).map(([departTime, departPlace], index) => ({
    departTime,
    departPlace,
    backPlace: departPlace,
    departRemark: index === 0 ? '请提前 20 分钟到达' : '仅限 6 座以上商务车接送',
  })),
});
