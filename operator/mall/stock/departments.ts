import { beauty, fragrance } from './beauty';
import { audio, phones } from './digital';
import { family } from './family';
import { bags, clothing } from './fashion';
import { fresh, pantry } from './food';
import { daily, furniture, kitchen } from './home';

/** Goods are numbered in this order, from 1001. */
export const departments = [beauty, fragrance, phones, audio, kitchen, furniture, daily, clothing, bags, fresh, pantry, family];
