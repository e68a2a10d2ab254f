/** Themes by the ids of the app's own table. */
export const theme = {
  business: 10001,
  holiday: 10002,
  romantic: 10003,
  seaside: 10005,
  family: 10006,
  spring: 10012,
  boutique: 10014,
  courtyard: 10026,
  oldTown: 10027,
  station: 10043,
  meeting: 10044,
  newlyOpened: 10082,
} as const;

export type Stars = 1 | 3 | 4 | 5;
/** Name, brand, stars, price of the plainest room on a weekday, themes. */
export type HotelSeed = [name: string, brand: string, stars: Stars, price: number, ...themes: number[]];

export type PlaceKind =
  'airports' | 'railways' | 'buses' | 'hospitals' | 'colleges' | 'centreSite' | 'suburb' | 'showCentre' | 'shopping';

/** A business district with its hotels and with what people look for around it. */
export interface ZoneSeed {
  title: string;
  district: string;
  at: [lat: number, lon: number];
  near?: Partial<Record<PlaceKind, string[]>>;
  /** Stations by the line they lie on. */
  subway?: Record<string, string[]>;
  hotels: HotelSeed[];
}

export interface CitySeed {
  id: number;
  title: string;
  pinyin: string;
  /** 0 mainland, 1 Hong Kong, Macao and Taiwan, 2 abroad. Ids are counted apart for 2. */
  isGat: 0 | 1 | 2;
  hot?: boolean;
  centre: [lat: number, lon: number];
  zones: ZoneSeed[];
}
