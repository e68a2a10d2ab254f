import type { JumpRecord } from '../../core/navigation/jumpTable';
import { asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

/** One message, as all lists of messages bring it. */
export type MessageItem = {
  id: Id;
  /** The number of its channel. */
  attrId: number;
  title: string;
  subTitle: string;
  /** Empty for a message without one. */
  picture: string;
  icon: string;
  time: string;
  isRead: boolean;
  /** Where it leads. */
  extendData: JumpRecord;
  /** "label：value", one line each. */
  facts: string[];
};

export function readMessage(record: Json): MessageItem {
  const extendData = asRecord(record.extendData) as JumpRecord;
  return {
    id: asId(record.id),
    attrId: asNumber(record.attrId),
    title: asText(record.title),
    subTitle: asText(record.subTitle),
    picture: asText(record.litpic),
    icon: asText(record.icon),
    time: asText(record.addtime),
    isRead: asNumber(record.beenRead) !== 0,
    extendData,
    facts: asRecords(extendData.ex).map(({ key, value }) => `${asText(key)}：${asText(value)}`),
  };
}

/** Whether a record names a target of its own. */
export const leadsSomewhere = ({ redirectType }: JumpRecord) => Boolean(redirectType) && String(redirectType) !== '0';
