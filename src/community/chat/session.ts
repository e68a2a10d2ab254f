import { BaseUrl } from '../../core/api/hosts';
import { MemberSessionListUrl } from '../../core/api/mainPaths';
import type { Api } from '../../core/request/api';
import { isOk } from '../../core/request/reply';
import { asId, asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

const readSession = ({ mid, showName, litPic, lastChatTime, content, unReadNum, acceptMidGuid }: Json) => ({
  /** Without one it is an earlier message to several. */
  mid: asNumber(mid) === 0 ? '' : asId(mid),
  showName: asText(showName),
  avatar: asText(litPic),
  time: asText(lastChatTime),
  text: asText(content),
  unread: asNumber(unReadNum),
  group: asText(acceptMidGuid),
});

export type Session = ReturnType<typeof readSession>;

export const readSessions = ({ data }: Json): Session[] => asRecords(asRecord(data).list).map(readSession);

/** Whom a member has talked with, the latest first; the page is to follow. */
export const sessionsUrl = () => `${BaseUrl + MemberSessionListUrl}0/0`;

/** Each call tells what has gone to several people at once since the one before; nothing without an answer. */
export function groupNews(api: Api): () => Promise<string[] | undefined> {
  let known: string[] = [];
  return async () => {
    const outcome = await api.get(`${sessionsUrl()}/1/10`, {}, { as: 'member' });
    if (!isOk(outcome)) return undefined;
    const sent = readSessions(outcome.reply).filter(({ mid }) => !mid);
    const nameOf = ({ group, time, text }: Session) => [group, time, text].join(' ');
    const news = sent.filter((session) => !known.includes(nameOf(session)));
    known = sent.map(nameOf);
    return news.map(({ text }) => text);
  };
}
