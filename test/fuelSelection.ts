import { stations } from '../operator/fuel/stations';
import type { FuelSelection } from '../src/fuel/station/fuelSelection';

const { gasId, id, name } = stations[0]!;

/** Petrol at the first pump of a station that takes 0.64 yuan off each litre. */
export const fuelSelection: FuelSelection = {
  id: gasId,
  itemId: id,
  oilId: 1,
  oilNumberId: 11,
  oilGunID: 1,
  price: [],
  info: { name },
  itemInfo: { name: '92#' },
};
