import zoneAt from '@photostructure/tz-lookup';
import gcoord from 'gcoord';

import type { Place } from './types';

/** Hong Kong, Macau and Taiwan have zones of their own. */
const mainland = ['Asia/Shanghai', 'Asia/Urumqi'];

/** Maps of mainland China, and the servers with them, show every place some hundred metres beside where it is measured. */
export function asOnMaps(measured: Place): Place {
  const { latitude, longitude } = measured;
  // The library shifts the neighbouring countries as well.
  if (!mainland.includes(zoneAt(latitude, longitude))) return measured;
  const [x, y] = gcoord.transform([longitude, latitude], gcoord.WGS84, gcoord.GCJ02);
  return { latitude: y, longitude: x };
}
