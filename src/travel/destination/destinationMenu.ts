import { asId, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../core/util/read';

export type Place = { name: string; cover: string; areaId: Id; level: Id };
export type PlaceBlock = { title: string; icon: string; places: Place[]; groups: { title: string; places: Place[] }[] };
export type MenuEntry = { name: string; hot: PlaceBlock; city: PlaceBlock; sign: PlaceBlock };

export type Suggestion = {
  place: { name: string; areaId: Id; level: Id; parent: string };
  groups: { id: Id; name: string; items: string[] }[];
};

const readPlace = ({ destCityName, destCover, areaId, level }: Json): Place => ({
  name: asText(destCityName),
  cover: asText(destCover),
  areaId: asId(areaId),
  level: asId(level),
});

/** A few blocks are grouped once more: their entries have a title and places of their own. */
function readBlock(block: unknown): PlaceBlock {
  const { titel, img, item } = asRecord(block);
  const entries = asRecords(item);
  return {
    title: asText(titel),
    icon: asText(img),
    places: entries.filter((entry) => !Array.isArray(entry.item)).map(readPlace),
    groups: entries
      .filter((entry) => Array.isArray(entry.item))
      .map((group) => ({ title: asText(group.titel), places: asRecords(group.item).map(readPlace) })),
  };
}

export const readMenu = ({ data }: Json): MenuEntry[] =>
  asRecords(data).map(({ name, item }) => {
    const { hot, city, sign } = asRecord(item);
    return { name: asText(name), hot: readBlock(hot), city: readBlock(city), sign: readBlock(sign) };
  });

export function readSuggestion({ data }: Json): Suggestion[] {
  const { position, item } = asRecord(data);
  const places = asRecord(position);
  const { areaName, areaId, areaLevel } = asRecord(places.position);
  const groups = asRecords(item).map(({ attributeId, attriubteName, attriubteItem }) => ({
    id: asId(attributeId),
    name: asText(attriubteName),
    items: asTexts(attriubteItem),
  }));
  if (groups.length === 0) return [];
  const parent = asText(asRecord(places.positionParent).areaName);
  return [{ place: { name: asText(areaName), areaId: asId(areaId), level: asId(areaLevel), parent }, groups }];
}
