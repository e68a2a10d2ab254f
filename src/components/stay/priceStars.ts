/** What hotel lists are asked with; star codes stand in the order in which they were chosen. */
export type PriceStars = { lowRate: number; highRate: number; starRate: string };

/** Stands for no upper bound. */
const highest = 10_000_000;

export const anyPriceStars: PriceStars = { lowRate: 0, highRate: highest, starRate: '' };

export const priceBands = [
  { title: '不限', lowRate: 0, highRate: highest },
  { title: '￥150元以下', lowRate: 0, highRate: 150 },
  { title: '￥150-￥300', lowRate: 150, highRate: 300 },
  { title: '￥301-￥450', lowRate: 301, highRate: 450 },
  { title: '￥451-￥600', lowRate: 451, highRate: 600 },
  { title: '￥601-￥1000', lowRate: 601, highRate: 1000 },
  { title: '￥1000以上', lowRate: 1000, highRate: highest },
];

export const starLevels = [
  { value: '', name: '不限' },
  { value: '1', name: '经济' },
  { value: '3', name: '三星舒适' },
  { value: '4', name: '四星高档' },
  { value: '5', name: '五星豪华' },
];

export const bandOf = ({ lowRate, highRate }: PriceStars) =>
  priceBands.find((band) => band.lowRate === lowRate && band.highRate === highRate);

export const starCodes = ({ starRate }: PriceStars): string[] => starRate.split(',').filter(Boolean);

/** Titles of what is chosen, for a tab or a row; none for "不限". */
export function priceStarTitles(chosen: PriceStars): { price?: string; stars: string[] } {
  const band = bandOf(chosen);
  return {
    price: band === priceBands[0] ? undefined : band?.title,
    stars: starCodes(chosen).flatMap((code) => starLevels.find(({ value }) => value === code)?.name ?? []),
  };
}
