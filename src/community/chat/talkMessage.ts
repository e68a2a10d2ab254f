import type { SendState } from '../../components/talk/TalkRow';
import type { JumpRecord } from '../../core/navigation/jumpTable';
import { asText, type Json } from '../../core/util/read';

/** One message of a room, whoever the room is with. */
export type TalkMessage = {
  key: string;
  /** The server's own number; empty for what was written during this visit, and where the server gives none. */
  id: string;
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
/** For messages that the server did not number. */
export const newKey = () => `here-${++serial}`;

export function readTalkRow(record: Json): TalkMessage {
  const id = asText(record.id);
  return {
    key: id || newKey(),
    id,
    mine: String(record.type) === '0',
    name: asText(record.showName),
    avatar: asText(record.litPic),
    text: asText(record.content),
  };
}
