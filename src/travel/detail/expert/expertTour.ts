import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../../core/util/read';
import { readDeparture, type DepartureStock } from '../../shared/booking';

/** A tour that an expert leads. */
export type ExpertTourDetail = {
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

export function readExpertTour({ data }: Json): ExpertTourDetail {
  const tour = asRecord(data);
  return {
    pictures: asTexts(tour.cover),
    name: asText(tour.line_title),
    price: asText(tour.price),
    html: asText(tour.content),
    days: asNumber(tour.travel_days),
    departInfo: asRecord(tour.departInfo),
    deductionPrice: asNumber(tour.deductionPrice),
    lineId: asId(tour.line_id),
    leaderId: asId(tour.leader_id),
  };
}

export const readOffers = ({ data }: Json): DepartureStock[] => asRecords(data).map(readDeparture);
