import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const names = ['home', 'star', 'starHead'];

/** The scenes above the hotel pages, drawn by hand; any other name gives the first. */
export const hotelBanner = (name: string): string =>
  readFileSync(join(__dirname, 'hotelBanners', `${names.includes(name) ? name : names[0]}.svg`), 'utf8');
