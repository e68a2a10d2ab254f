/** A drawing of `operator/pictures/tour.ts`. */
export type Scene = 'sea' | 'mountain' | 'lake' | 'town' | 'snow' | 'desert' | 'city';
export type Category = '跟团游' | '自由行' | '亲子游' | '定制小团';

export interface Place {
  province: string;
  scene: Scene;
  /** What travellers see there, a name and a line each. */
  sights: [string, string][];
  food: string;
  stay: string;
}

export interface Trip {
  name: string;
  caption: string;
  category: Category;
  /** Towns in the order of the journey; the first is the destination. */
  route: string[];
  days: number;
  /** Per adult, from the cheapest city. */
  price: number;
  tags: string[];
  themes: string[];
  /** Other ways to make the same journey: name, days and price on top. */
  variants?: [string, number, number][];
  /** The text comes as plain titled pages, not as days. */
  plainText?: true;
  /** Shown, but without any departure. */
  resting?: true;
}

/** Part of the world that the menu of destinations names. */
export interface Region {
  name: string;
  abroad?: true;
  supplier: string;
  code: string;
  places: Record<string, Place>;
  trips: Trip[];
}
