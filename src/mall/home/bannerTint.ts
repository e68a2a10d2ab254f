import { processColor } from 'react-native';

import { asColor } from '../../core/util/read';

const usable = (value: unknown) => {
  const color = asColor(value);
  return color !== undefined && typeof processColor(color) === 'number' ? color : undefined;
};

/** One colour a banner. One that is missing or no colour is taken from the banner before, or after. */
export function tintColors(backgrounds: readonly unknown[]): string[] {
  const colors = backgrounds.map(usable);
  const first = colors.find(Boolean);
  if (!first) return [];
  let last = first;
  return colors.map((color) => (last = color ?? last));
}

/** The colours along the carousel; after the last banner comes the first. */
export function tintRange(colors: readonly string[]) {
  return { inputRange: [...colors.keys(), colors.length], outputRange: [...colors, colors[0]!] };
}

/** Where an endless carousel stands between its first banner and the turn to it. */
export const tintPosition = (offset: number, count: number) => ((offset % count) + count) % count;
