/*
 * Turns raw replies into the typed values that the lesson lists and the article page draw, passing
 * each field through a reader.
 */
import { asId, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

/** A training article, as its lists bring it. */
export type Lesson = { aid: Id; title: string; picture: string; date: string };

export const readLessons = (list: unknown): Lesson[] =>
  asRecords(list).map(({ aid, title, coverImg, createTime }) => ({
    aid: asId(aid),
    title: asText(title),
    picture: asText(coverImg),
    date: asText(createTime),
  }));

/**
 * The result is spread as props into Article, so these keys must match that component's.
 */
export const readArticle = ({ data }: Json) => {
  const { title, createTime, content } = asRecord(data);
  return { title: asText(title), notes: [asText(createTime)], html: asText(content) };
};
