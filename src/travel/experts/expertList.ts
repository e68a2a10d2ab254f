import { asId, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../core/util/read';

export type ExpertItem = { id: Id; name: string; picture: string; about: string; tags: string[] };

/** Rows come from several servers, each with its own name for the expert's number. */
const readExpert = ({ leader_id, id, name, headerurl, description, tag }: Json): ExpertItem => ({
  id: asId(leader_id ?? id),
  name: asText(name),
  picture: asText(headerurl),
  about: asText(description),
  tags: asTexts(tag),
});

export const readExperts = ({ data }: Json): ExpertItem[] =>
  asRecords(Array.isArray(data) ? data : asRecord(data).item).map(readExpert);
