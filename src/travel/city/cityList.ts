import { asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';

type TourCity = {
  /** What a choice answers with. */
  name: string;
  /** What the list shows. */
  label: string;
};
type CitySection = { letter: string; cities: TourCity[] };
/** The cities of one half of the world. */
export type CityHalf = { hot: TourCity[]; sections: CitySection[] };

const readCity = ({ city_name, area_name }: Json): TourCity => {
  const [city, area] = [asText(city_name), asText(area_name)];
  return { name: city || area, label: area || city };
};

/** The letters have an order of their own, which the sections follow. */
function readHalf(half: unknown): CityHalf {
  const { hotLeave, item } = asRecord(half);
  const { item: sections, column } = asRecord(item);
  const letters = asTexts(column);
  return {
    hot: asRecords(hotLeave)
      .map(readCity)
      .map(({ name }) => ({ name, label: name })),
    sections: asRecords(sections).map(({ header, children }, index) => ({
      letter: asText(header) || (letters[index] ?? ''),
      cities: asRecords(children).map(readCity),
    })),
  };
}

export const readCities = ({ data }: Json): CityHalf[] => {
  const { gn, gw } = asRecord(data);
  return [readHalf(gn), readHalf(gw)];
};
