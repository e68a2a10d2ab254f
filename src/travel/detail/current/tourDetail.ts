import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../../core/util/read';
import { readDeparture, type DepartureStock } from '../../shared/booking';

/** A way to make the same tour, with its own days and dates. */
export type Journey = { id: Id; name: string; days: number; departInfo: Json; departures: DepartureStock[] };

/** The coins that members have "mined" with a tour. */
export type Mining = { own: string; total: string; faces: string[] };

export type TourDetail = {
  /** As the server sent it; the booking pages read further fields. */
  info: Json;
  /** The number by which share links name the tour. */
  lineId: Id;
  name: string;
  title: string;
  pictures: string[];
  tags: string[];
  from: string;
  to: string;
  code: string;
  supplier: string;
  /** The platform's own tours have no member price. */
  hasMemberPrice: boolean;
  /** 0 for who is no member. */
  isMember: number;
  explain: string;
  isCollected: boolean;
  /** 0: the text comes day by day. */
  isText: number;
  level: Json;
  mining: Mining;
  journeys: Journey[];
};

const ownSupplier = 10104;

const readJourney = ({ journeyId, journeyName, duration, trafficInfo, stock }: Json): Journey => ({
  id: asId(journeyId),
  name: asText(journeyName),
  days: asNumber(duration),
  departInfo: asRecord(trafficInfo),
  departures: asRecords(stock).map(readDeparture),
});

export function readTourDetail({ data }: Json): TourDetail {
  const { info: given, journey } = asRecord(data);
  const info = asRecord(given);
  const mining = asRecord(info.miningInfo);
  const name = asText(info.productName);
  return {
    info,
    lineId: asId(info.productId),
    name,
    title: [name, asText(info.productNameCaption)].filter(Boolean).join(';'),
    pictures: asRecords(info.banner).map(({ path }) => asText(path)),
    tags: asTexts(info.tag),
    from: asText(info.departName),
    to: asText(info.destCityName),
    code: asText(info.code),
    supplier: asText(info.supplierName),
    hasMemberPrice: asNumber(info.supplierId) !== ownSupplier,
    isMember: asNumber(info.isMember),
    explain: asText(info.explain),
    isCollected: asNumber(info.isCollect) !== 0,
    isText: asNumber(info.isText),
    level: asRecords(info.memberLevelInfo)[0] ?? {},
    mining: { own: asText(mining.yourMine, '0'), total: asText(mining.total, '0'), faces: asTexts(mining.topFive) },
    journeys: asRecords(journey).map(readJourney),
  };
}
