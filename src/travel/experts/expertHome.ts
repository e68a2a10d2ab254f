import { asId, asNumber, asRecords, asText, asTexts, type Id, type Json } from '../../core/util/read';
import type { ExpertProfile } from '../shared/ExpertHeader';

/** This record stands at the top of the reply. */
export const readProfile = (reply: Json): ExpertProfile => ({
  pictures: asTexts(reply.cover),
  avatar: asText(reply.headerurl),
  name: asText(reply.nickname),
  sex: asNumber(reply.sex_val),
  tags: asTexts(reply.tag),
  story: asText(reply.content),
});

export type ExpertTour = { id: Id; picture: string; name: string; from: string; style: string; price: string };

export const readExpertTours = ({ data }: Json): ExpertTour[] =>
  asRecords(data).map((line) => ({
    id: asId(line.line_id),
    picture: asTexts(line.cover)[0] ?? '',
    name: asText(line.line_title),
    from: asText(line.start_place),
    style: asText(line.travel_style_word),
    price: asText(line.price),
  }));
