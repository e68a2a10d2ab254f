import * as Location from 'expo-location';

import type { Fix } from './types';

/** One fix, or nothing when the user or the phone gives none. */
export async function locate(): Promise<Fix | undefined> {
  try {
    const { granted } = await Location.requestForegroundPermissionsAsync();
    if (!granted) return undefined;
    const { coords } = await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Balanced });
    const { latitude, longitude } = coords;
    const [place] = await Location.reverseGeocodeAsync({ latitude, longitude }).catch(() => []);
    return {
      latitude,
      longitude,
      city: place?.city ?? undefined,
      address: place?.formattedAddress ?? undefined,
    };
  } catch {
    return undefined;
  }
}
