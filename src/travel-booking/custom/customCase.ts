/*
 * Turns server replies about example journeys into the values that the cards and the product page
 * show. Both readers spread the same base, so the shared fields are mapped once; the exported
 * types are taken from the readers and follow them.
 */
import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';

/** What examples of journeys made to order say of themselves, in a list and on their own page. */
const readBase = (row: Json) => ({
  type: asText(row.type),
  from: asText(row.start_place),
  people: asText(row.join_number),
  satisfaction: asText(row.satisfaction),
  title: asText(row.slave_title),
  about: asText(row.main_title),
  price: asText(row.price),
});
export type CaseBase = ReturnType<typeof readBase>;

/**
 * The id comes from customized_id and is what a press on the card sends to the product page.
 */
export const readCase = (row: Json) => ({
  ...readBase(row),
  id: asId(row.customized_id),
  picture: asText(row.first_banner),
  saved: asText(row.economize_price),
});
export type CustomCase = ReturnType<typeof readCase>;

/**
 * The labels of the facts are written here, in display order, and must stay distinct because the
 * page uses them as keys. Travel days 5 and nights 4 become 5天4晚.
 */
export function readProduct(reply: Json) {
  const data = asRecord(reply.data);
  return {
    ...readBase(data),
    pictures: asTexts(data.banner),
    tags: asTexts(data.tags),
    facts: [
      ['出发地', asText(data.start_place)],
      ['目的地', asText(data.end_place)],
      ['参考交通', asText(data.traffic_style)],
      ['行程天数', `${asNumber(data.travel_days)}天${asNumber(data.travel_nights)}晚`],
      ['游览城市', asText(data.travel_cities)],
      ['住宿标注', asText(data.stay_standard)],
      ['经典景点', asText(data.classic_view)],
      ['有无导游', asText(data.has_guide)],
    ] as const,
    days: asRecords(data.product_desc).map(({ title, content }) => ({
      title: asText(title),
      content: asText(content),
    })),
    costs: asText(data.expenses_tips),
  };
}
export type CustomProduct = ReturnType<typeof readProduct>;
