import type { Id, Json } from '../../core/util/read';

/** What a member wants to fill up, and where: from the page of a station to that of the amount. */
export type FuelSelection = {
  /** The station, for its prices. */
  id: Id;
  /** The kind of fuel. */
  oilId: Id;
  /** The grade. */
  oilNumberId: Id;
  oilGunID: Id;
  price: unknown;
  /** The station's row in the list. */
  itemId: Id;
  info: Json;
  itemInfo: Json;
};
