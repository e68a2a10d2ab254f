import { asId, asNumber, asRecord, asText, asTexts, type Id } from '../../../core/util/read';

/** One hotel of a list. Prices, distance and class are shown as the server words them. */
export type HotelItem = {
  hotelId: Id;
  name: string;
  image: string;
  /** 0 while nobody has rated it. */
  score: number;
  satisfaction: string;
  starRate: string;
  distance: string;
  businessZone: string;
  address: string;
  roomName: string;
  tags: string[];
  lowRate: string;
  vipPrice: string;
  isSellOut: boolean;
  lat: number;
  lon: number;
  theme: Id;
};

export function readHotelItem(value: unknown): HotelItem {
  const row = asRecord(value);
  return {
    hotelId: asId(row.hotelId),
    name: asText(row.name),
    image: asText(row.image),
    score: asNumber(row.score),
    satisfaction: asText(row.satisfaction),
    starRate: asText(row.starRate),
    distance: asText(row.distance),
    businessZone: asText(row.businessZone),
    address: asText(row.address),
    roomName: asText(row.roomName),
    tags: asTexts(row.tags),
    lowRate: asText(row.lowRate),
    vipPrice: asText(row.vipPrice),
    isSellOut: asNumber(row.isSellOut) === 1,
    lat: asNumber(row.lat, NaN),
    lon: asNumber(row.lon, NaN),
    theme: asId(row.theme),
  };
}

export const placeOf = ({ distance, businessZone }: Pick<HotelItem, 'distance' | 'businessZone'>): string =>
  [distance, businessZone].filter(Boolean).join(' | ');
