import type { Day } from '../../../core/util/days';
import { asId, asList, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../../core/util/read';

export type OlderDeparture = {
  id: Id;
  /** Without the year, as it is shown. */
  day: string;
  date: Day;
  price: string;
  memberPrice: string;
};
type OlderDay = { number: string; title: string; places: string; html: string; pictures: string[] };
export type OlderSection = { title: string; html: string; days: OlderDay[]; pictures: string[] };

/** A tour as the main host tells it. */
export type OlderTourDetail = {
  lineId: Id;
  pictures: string[];
  highlight: string;
  name: string;
  expert: { name: string; picture: string; about: string; skills: string } | undefined;
  from: string;
  to: string;
  duration: string;
  highlights: string;
  supplier: string;
  departInfo: Json;
  offer: string;
  code: string;
  first: OlderDeparture;
  departures: OlderDeparture[];
  sections: OlderSection[];
};

const readDeparture = ({ suit_id, year, sku_date, sellprice, discountprice }: Json): OlderDeparture => ({
  id: asId(suit_id),
  day: asText(sku_date),
  date: `${asText(year)}-${asText(sku_date)}`,
  price: asText(sellprice),
  memberPrice: asText(discountprice),
});

const readDay = (row: Json): OlderDay => ({
  number: asText(row.day_no),
  title: asText(row.day_title),
  places: asText(row.day_destination),
  html: asText(row.day_detail),
  pictures: asTexts(row.day_pics),
});

/** Either one text, or a list of days; the first day of the first section may bring pictures for the whole journey. */
const readSection = ({ title, content }: Json, index: number): OlderSection => ({
  title: asText(title),
  html: asText(content),
  days: asRecords(content).map(readDay),
  pictures: index === 0 ? asTexts(asRecord(asList(content)[0]).newline_pic) : [],
});

export function readOlderTour({ data }: Json): OlderTourDetail {
  const tour = asRecord(data);
  const master = asRecord(tour.master);
  const dates = asRecord(tour.travel_date);
  return {
    lineId: asId(tour.line_id),
    pictures: asRecords(tour.line_pic).map(({ url }) => asText(url)),
    highlight: asText(tour.line_hight_title),
    name: asText(tour.line_title),
    expert: asText(master.name)
      ? {
          name: asText(master.name),
          picture: asText(master.headerurl),
          about: asText(master.description),
          skills: asText(master.content),
        }
      : undefined,
    from: asText(tour.leavecity),
    to: asText(tour.aimcity),
    duration: asText(tour.numtitle),
    highlights: asText(tour.travel_highlights),
    supplier: asText(tour.supplier_name),
    departInfo: asRecord(tour.traffic_info),
    offer: asText(tour.deduction) || asText(tour.discount_info),
    code: asText(tour.product_code),
    first: readDeparture(asRecord(dates.default)),
    departures: asRecords(dates.show_date).map(readDeparture),
    sections: asRecords(tour.line_text).map(readSection),
  };
}
