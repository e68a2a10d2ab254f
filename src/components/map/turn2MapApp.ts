import { Platform } from 'react-native';

import { asNumber } from '../../core/util/read';
import { canOpen, openExternal } from '../../platform/openUrl/openUrl';
import { mapLinks, type MapApp } from './mapLinks';

/** Shows a place in a map app, or on the map's page when the app is not there. */
export async function turn2MapApp(
  lon: number | string = 0,
  lat: number | string = 0,
  app: MapApp | (string & {}) = 'baidu',
  name = '目标地址',
): Promise<void> {
  const place = { lon: asNumber(lon, NaN), lat: asNumber(lat, NaN), name };
  if (Number.isNaN(place.lon + place.lat) || (place.lon === 0 && place.lat === 0)) return;
  const links = mapLinks(app, place, Platform.OS);
  if (links.app && (await canOpen(links.app)) && (await openExternal(links.app))) return;
  await openExternal(links.web);
}
