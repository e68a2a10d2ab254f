/** A small steady number for a text: the same seed always draws the same picture. */
export function hash(text: string): number {
  // Changing this start value or the multiplier below would give existing seeds other products,
  // colours and scenes.
  let value = 2166136261;
  // The loop goes by code point, so an emoji counts as one sign. Math.imul keeps the product
  // within 32 bits, where plain multiplication would lose low digits.
  for (const sign of text) value = Math.imul(value ^ (sign.codePointAt(0) ?? 0), 16777619);
  // The high bits are folded into the low ones, which decide the remainder in pick. The last shift
  // makes the number unsigned, as a negative one would give a negative index.
  return (value ^ (value >>> 15)) >>> 0;
}

/**
 * The remainder depends on the list's length, so adding an entry reshuffles the picks of existing
 * seeds.
 */
export const pick = <T>(list: readonly [T, ...T[]], seed: string): T => list[hash(seed) % list.length] ?? list[0];

export interface Palette {
  light: string;
  main: string;
  dark: string;
  accent: string;
  /** The ground behind, from top to bottom. */
  ground: [string, string];
}

const palette = (light: string, main: string, dark: string, accent: string, ...ground: [string, string]): Palette => ({
  light,
  main,
  dark,
  accent,
  ground,
});

/**
 * Order matters: lifeCoupon indexes the first six, strongPalettes takes the first seven, and
 * several pictures build on the very first.
 */
export const palettes: [Palette, ...Palette[]] = [
  palette('#FFA58D', '#F06C50', '#C44932', '#FFD9A8', '#FFF4EF', '#FFDFD3'),
  palette('#93C8FF', '#4C90E6', '#2E68B8', '#FFDF8C', '#F0F7FF', '#D5E7FC'),
  palette('#93E2C5', '#3FB591', '#25866A', '#FFC791', '#EFFAF5', '#D0EFE2'),
  palette('#FFE08F', '#F4B640', '#CF7A1E', '#E87552', '#FFF9EA', '#FCEBC4'),
  palette('#C8B7FA', '#957BDF', '#6A50B4', '#FFB6C9', '#F7F3FF', '#E3DBFB'),
  palette('#FFB5C8', '#EB7497', '#BF4C70', '#FFE2AC', '#FFF3F6', '#FCD9E3'),
  palette('#768296', '#414C5F', '#252D3B', '#F2A65A', '#F4F6F9', '#DCE1EA'),
  palette('#EBD3B3', '#CDA679', '#A07749', '#6FA08F', '#FCF7EF', '#EFE2D0'),
  palette('#FFFFFF', '#EFEBE5', '#C9C2B8', '#E2895D', '#F5EDE4', '#E4D5C5'),
];

/** Those that carry white text and icons. */
export const strongPalettes = palettes.slice(0, 7) as [Palette, ...Palette[]];
