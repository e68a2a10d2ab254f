import { processColor } from 'react-native';

/** Whether dark signs can be read on a colour. */
export function isLight(color: string): boolean {
  const value = Number(processColor(color) ?? 0);
  const [red, green, blue] = [value >> 16, value >> 8, value].map((part) => part & 255) as [number, number, number];
  return 0.3 * red + 0.59 * green + 0.11 * blue > 170;
}
