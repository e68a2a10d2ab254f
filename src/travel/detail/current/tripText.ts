import { asList, asNumber, asRecord, asRecords, asText, asTexts, type Json } from '../../../core/util/read';

export type Feature = { title: string; html: string; pictures: { address: string; height: number }[] };
/** A line of a day: how to get there, what to see, where to eat and sleep. */
export type DayEntry = { icon: string; title: string; lines: string[]; pictures: string[] };
export type TripDay = { day: string; title: string; entries: DayEntry[] };
export type Paragraphs = { title: string; lines: string[] };
type TitledHtml = { title: string; html: string };

export type TripText =
  | { kind: 'days'; titles: string[]; features: Feature[]; days: TripDay[]; costs: Paragraphs[]; notices: Paragraphs[] }
  | { kind: 'plain'; sections: TitledHtml[] };

const noticeOrder = [
  'abroadNotice',
  'accInfos',
  'activityArrangment',
  'departureNotice',
  'diffPrice',
  'mealInfos',
  'orderAttentions',
  'specialTerms',
  'suggestionFeedback',
  'tour',
  'trafficInfos',
  'warmAttention',
];

const readPictures = (list: unknown) => asRecords(list).map(({ url }) => asText(url));
const texts = (...list: unknown[]) => list.map((text) => asText(text)).filter(Boolean);

/** Hotels, sights and activities: what it is called, and a word about it. */
const named = (title: string, { title: name, description }: Json) => ({
  title: `${title}:${asText(name)}`,
  lines: texts(description),
});
const meals = (title: string, { title: list, description }: Json) => ({
  title,
  lines: [...asRecords(list).map((meal) => `${asText(meal.name)}:${asText(meal.description)}`), ...texts(description)],
});
const shopping = (title: string, { description, shopList }: Json) => ({
  title,
  lines: [
    ...texts(description),
    ...asRecords(shopList).flatMap((shop) => [
      ...texts(shop.title),
      `营业产品：${asText(shop.product)}`,
      `购物说明：${asText(shop.remark)}`,
    ]),
  ],
});

function readDay(row: Json): TripDay {
  const traffic = asRecord(row.traffic);
  const way = asRecord(traffic.item);
  const entries = (block: unknown, read: (title: string, item: Json) => Pick<DayEntry, 'title' | 'lines'>): DayEntry[] => {
    const { icon, title, item } = asRecord(block);
    return asRecords(item).map((one) => ({
      icon: asText(icon),
      ...read(asText(title), one),
      pictures: readPictures(one.picture),
    }));
  };
  return {
    day: asText(row.day),
    title: asText(way.title),
    entries: [
      {
        icon: asText(traffic.icon),
        title: `${asText(traffic.title)}:${asText(way.title)}`,
        lines: asTexts(way.reminder),
        pictures: [],
      },
      ...entries(row.hotel, named),
      ...entries(row.scenic, named),
      ...entries(row.food, meals),
      ...entries(row.shopping, shopping),
      ...entries(row.activity, named),
    ],
  };
}

const readFeature = ({ title, content, imgs }: Json): Feature => ({
  title: asText(title),
  html: asText(content),
  pictures: asRecords(imgs).map(({ original_path, height }) => ({
    address: asText(original_path),
    height: asNumber(height),
  })),
});

const readTitledHtml = (list: unknown): TitledHtml[] =>
  asRecords(list).map(({ title, content }) => ({ title: asText(title), html: asText(content) }));

/** Suppliers write a tour's text day by day, or as plain titled pages. */
export function readTripText({ data }: Json, isByDay: boolean): TripText {
  const { lineText, lineContent } = asRecord(data);
  if (!isByDay || !Array.isArray(lineText)) return { kind: 'plain', sections: readTitledHtml(lineContent) };
  const sections = asRecords(lineText);
  const content = (index: number): unknown => sections[index]?.content;
  const { costExclude, costLnclude } = asRecord(content(2));
  const notices = asRecord(content(3));
  return {
    kind: 'days',
    titles: sections.map(({ title }) => asText(title)),
    features: asList(content(0)).map(asRecord).map(readFeature),
    days: asRecords(content(1)).map(readDay),
    costs: [
      { title: '费用不包含', lines: texts(costExclude) },
      { title: '费用包含', lines: texts(costLnclude) },
    ].filter(({ lines }) => lines.length > 0),
    notices: noticeOrder
      .map((name) => asRecord(notices[name]))
      .map(({ title, item }) => ({ title: asText(title), lines: asTexts(item) }))
      .filter(({ lines }) => lines.length > 0),
  };
}
