/*
 * Registers the travel routes by handing the operator to one function for each group of endpoints.
 * A new group answers only once it is called here too.
 */
import type { Operator } from '../operator';
import { calendarEndpoints } from './calendarEndpoints';
import { detailEndpoints } from './detailEndpoints';
import { expertEndpoints } from './expertEndpoints';
import { homeEndpoints } from './homeEndpoints';
import { mainEndpoints } from './mainEndpoints';
import { searchEndpoints } from './searchEndpoints';

export function tourEndpoints(op: Operator): void {
  homeEndpoints(op);
  searchEndpoints(op);
  detailEndpoints(op);
  calendarEndpoints(op);
  expertEndpoints(op);
  mainEndpoints(op);
}
