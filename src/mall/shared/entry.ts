import type { JumpRecord } from '../../core/navigation/jumpTable';
import { asRecords, asText } from '../../core/util/read';

/** A picture of the mall that leads somewhere. */
export type Entry = { picture: string; name: string; backgroundColor: unknown; jump: JumpRecord };

export const readEntries = (value: unknown): Entry[] =>
  asRecords(value).map((jump) => ({
    picture: asText(jump.url),
    name: asText(jump.name),
    backgroundColor: jump.backgroundColor,
    jump,
  }));
