import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../../core/util/read';
import { readDeparture, type DepartureStock } from '../../shared/booking';

/** A tour that an expert leads. */
export type ExpertLine = {
  pictures: string[];
  name: string;
  price: string;
  html: string;
  days: number;
  departInfo: Json;
  deductionPrice: number;
  /** By which share links name it. */
  lineId: Id;
  leaderId: Id;
};

export function readExpertLine({ data }: Json): ExpertLine {
  const line = asRecord(data);
  return {
    pictures: asTexts(line.cover),
    name: asText(line.line_title),
    price: asText(line.price),
    html: asText(line.content),
    days: asNumber(line.travel_days),
    departInfo: asRecord(line.departInfo),
    deductionPrice: asNumber(line.deductionPrice),
    lineId: asId(line.line_id),
    leaderId: asId(line.leader_id),
  };
}

export const readOffers = ({ data }: Json): DepartureStock[] => asRecords(data).map(readDeparture);
