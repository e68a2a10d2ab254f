import { asFlag, asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

export type FuelGun = { id: Id; name: string };
/** `record` is the server's own; the amount page gets it whole. */
export type FuelGrade = { id: Id; name: string; isFirst: boolean; priceYfq: string; tool: FuelGun[]; record: Json };
export type FuelKind = { id: Id; name: string; isFirst: boolean; grades: FuelGrade[] };

export type GasStationDetail = {
  name: string;
  logoSmall: string;
  address: string;
  lng: number;
  lat: number;
  kinds: FuelKind[];
  info: Json;
  price: unknown;
};

const readGrade = (record: Json): FuelGrade => ({
  id: asId(record.id),
  name: asText(record.name),
  isFirst: asFlag(record.flag),
  priceYfq: asText(record.priceYfq),
  tool: asRecords(record.tool).map(({ id, name }) => ({ id: asId(id), name: asText(name) })),
  record,
});

export function readStationDetail(value: unknown): GasStationDetail {
  const data = asRecord(value);
  const info = asRecord(data.info);
  const { qiyou, chaiyou, xinnengyuan } = asRecord(data.attr);
  const gradesOf = (key: unknown) => (key === 'qiyou' ? qiyou : key === 'chaiyou' ? chaiyou : xinnengyuan);
  return {
    name: asText(info.name),
    logoSmall: asText(info.logoSmall),
    address: asText(info.address),
    lng: asNumber(info.lng),
    lat: asNumber(info.lat),
    kinds: asRecords(data.goods).map(({ id, name, key, flag }) => ({
      id: asId(id),
      name: asText(name),
      isFirst: asFlag(flag),
      grades: asRecords(gradesOf(key)).map(readGrade),
    })),
    info,
    price: data.price,
  };
}
