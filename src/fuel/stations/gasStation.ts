import { asFlag, asId, asNumber, asRecords, asText, type Id, type Json } from '../../core/util/read';

/** One partner station. Prices and distance are shown as the server words them. */
export type GasStation = {
  id: Id;
  /** What the station is asked for by. */
  gasId: Id;
  logoSmall: string;
  title: string;
  address: string;
  price: string;
  intPrice: string;
  discount: string;
  distance: string;
  lng: number;
  lat: number;
};

export type FuelNumber = { id: Id; name: string; type: Id; isFirst: boolean };
export type FuelNumberGroup = { name: string; list: FuelNumber[] };
export type StationSortOption = { id: Id; name: string; isFirst: boolean };

export const readStation = (row: Json): GasStation => ({
  id: asId(row.id),
  gasId: asId(row.gasId),
  logoSmall: asText(row.logoSmall),
  title: asText(row.title),
  address: asText(row.address),
  price: asText(row.price),
  intPrice: asText(row.intPrice),
  discount: asText(row.discount),
  distance: asText(row.distance),
  lng: asNumber(row.lng, NaN),
  lat: asNumber(row.lat, NaN),
});

const readOption = ({ id, name, flag }: Json): StationSortOption => ({ id: asId(id), name: asText(name), isFirst: asFlag(flag) });

export const readSorts = (value: unknown): StationSortOption[] => asRecords(value).map(readOption);

export const readFuelNumbers = (value: unknown): FuelNumberGroup[] =>
  asRecords(value).map(({ name, list }) => ({
    name: asText(name),
    list: asRecords(list).map((row) => ({ ...readOption(row), type: asId(row.type) })),
  }));
