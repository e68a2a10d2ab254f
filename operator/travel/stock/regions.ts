import { europe, japanKorea, oceania, southeastAsia } from './abroad';
import { harbours, nearby, south } from './china';
import { northeast, northwest } from './north';
import type { Region } from './region';
import { southwest } from './southwest';

/** In the order of the menu of destinations. */
export const regions: Region[] = [
  nearby,
  southwest,
  south,
  northwest,
  northeast,
  harbours,
  southeastAsia,
  japanKorea,
  europe,
  oceania,
];
