import { makeModel } from '../../core/util/makeModel';

const noBound = 10_000_000;

export type PriceBand = { title: string; minPrice: number; maxPrice: number };

export const priceBands: readonly PriceBand[] = [
  { title: '不限', minPrice: 0, maxPrice: noBound },
  { title: '￥150元以下', minPrice: 0, maxPrice: 150 },
  { title: '￥150-￥300', minPrice: 150, maxPrice: 300 },
  { title: '￥301-￥450', minPrice: 301, maxPrice: 450 },
  { title: '￥451-￥600', minPrice: 451, maxPrice: 600 },
  { title: '￥601-￥1000', minPrice: 601, maxPrice: 1000 },
  { title: '￥1000以上', minPrice: 1000, maxPrice: noBound },
];

/** There is no code for two stars. */
export const starLevels = [
  { code: '', title: '不限' },
  { code: '1', title: '经济' },
  { code: '3', title: '三星舒适' },
  { code: '4', title: '四星高档' },
  { code: '5', title: '五星豪华' },
] as const;

export type PriceStarQuery = { lowRate: number; highRate: number; starRate: string };

const anything: PriceStarQuery = { lowRate: 0, highRate: noBound, starRate: '' };

const titleOf = (code: string) => starLevels.find((level) => level.code === code)?.title ?? '';

/** One price band and any number of star levels. A choice counts at once; what a page does with it is its own. */
export class PriceStars {
  /** What a search carries: the opener's wishes, until something is chosen here. */
  query = anything;
  /** The band that was tapped last. */
  band: PriceBand | undefined = undefined;
  /** In the order in which they were chosen. */
  stars: readonly string[] = [];

  constructor(given: Partial<PriceStarQuery> = {}) {
    makeModel(this);
    this.query = { ...anything, ...given };
  }

  /** The chosen levels in words, as they were tapped; empty for any. */
  get tapped(): string {
    return this.stars.map(titleOf).join(',');
  }

  /** The same in the order of the table. */
  get sorted(): string {
    return [...this.stars].sort().map(titleOf).join(',');
  }

  isBand = (title: string): boolean => (this.band?.title ?? '不限') === title;
  isStar = (code: string): boolean => (code === '' ? this.stars.length === 0 : this.stars.includes(code));

  chooseBand(title: string): void {
    const band = priceBands.find((one) => one.title === title);
    if (!band) return;
    this.band = band;
    this.query = { ...this.query, lowRate: band.minPrice, highRate: band.maxPrice };
  }

  toggleStar(code: string): void {
    const others = this.stars.filter((one) => one !== code);
    this.stars = code === '' ? [] : others.length < this.stars.length ? others : [...this.stars, code];
    this.query = { ...this.query, starRate: this.stars.join(',') };
  }

  clear(): void {
    this.band = undefined;
    this.stars = [];
    this.query = anything;
  }
}
