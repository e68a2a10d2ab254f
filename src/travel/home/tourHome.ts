/*
 * Turns the replies for the travel home page into the banners, themes and tiles that it draws,
 * reading each field as text or id.
 */
import type { JumpRecord } from '../../core/navigation/jumpTable';
import { asId, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

export type TourTheme = { id: Id; name: string; icon: string };
export type TourTile = { picture: string; level: Id; name: string };
export type TourHome = { banners: { picture: string; jump: JumpRecord }[]; themes: TourTheme[] };

/**
 * Each banner keeps its whole record as jump, because the navigator needs more than the picture to
 * open it.
 */
export function readTourHome({ data }: Json): TourHome {
  const { qlAd, themes } = asRecord(data);
  return {
    banners: asRecords(qlAd).map((jump) => ({ picture: asText(jump.url), jump })),
    themes: asRecords(themes).map(({ id, name, iconv2 }) => ({
      id: asId(id),
      name: asText(name),
      icon: asText(iconv2),
    })),
  };
}

/** The first seven have a place on the page. */
export const readTourTiles = ({ data }: Json): TourTile[] =>
  asRecords(data)
    .slice(0, 7)
    .map(({ imagev2, level, name }) => ({ picture: asText(imagev2), level: asId(level) || '0', name: asText(name) }));
