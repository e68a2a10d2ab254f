import type { SendState } from '../../components/talk/TalkRow';
import type { JumpRecord } from '../../core/navigation/jumpTable';
import { asText, type Json } from '../../core/util/read';

/** One message of a room, whoever the room is with. */
export type TalkMessage = {
  key: string;
  mine: boolean;
  name: string;
  /** An address, or a picture of the app. */
  avatar: string | number;
  time?: string;
  text: string;
  picture?: string;
  /** Where a tap leads. */
  action?: JumpRecord;
  /** Only on what was written during this visit. */
  state?: SendState;
  /** No answer came: the server may have it all the same. */
  isLost?: boolean;
};

let serial = 0;
/** The servers do not number messages. */
export const newKey = () => `here-${++serial}`;

export const readTalkRow = (record: Json): TalkMessage => ({
  key: newKey(),
  mine: String(record.type) === '0',
  name: asText(record.showName),
  avatar: asText(record.litPic),
  text: asText(record.content),
});

const isSame = (one: TalkMessage, other: TalkMessage) =>
  one.mine === other.mine && one.text === other.text && one.time === other.time && one.picture === other.picture;

/** How many messages at the end of `newer` are also the first of `older`; both have the newest first. */
export function overlap(newer: readonly TalkMessage[], older: readonly TalkMessage[]): number {
  let count = Math.min(newer.length, older.length);
  while (count > 0 && !newer.slice(-count).every((message, index) => isSame(message, older[index]!))) count--;
  return count;
}
