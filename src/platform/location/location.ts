import * as Location from 'expo-location';

import type { Fix } from './types';

let wasAsked = false;

/** Android takes the app to the background for each question, so it is asked once a run, and only if it can help. */
async function mayLocate(): Promise<boolean> {
  const { granted, canAskAgain } = await Location.getForegroundPermissionsAsync();
  if (granted || !canAskAgain || wasAsked) return granted;
  wasAsked = true;
  return (await Location.requestForegroundPermissionsAsync()).granted;
}

/** One fix, or nothing when the user or the phone gives none. */
export async function locate(): Promise<Fix | undefined> {
  try {
    if (!(await mayLocate())) return undefined;
    const { coords } = await Location.getCurrentPositionAsync({
      accuracy: Location.Accuracy.Balanced,
      mayShowUserSettingsDialog: false,
    });
    const { latitude, longitude } = coords;
    const [place] = await Location.reverseGeocodeAsync({ latitude, longitude }).catch(() => []);
    // A phone set to another language names the town in it, and the servers would not know it.
    if (!place?.city || !/[\u4e00-\u9fff]/.test(place.city)) return { latitude, longitude };
    // Only Android writes the address out.
    return { latitude, longitude, city: place.city, address: place.formattedAddress ?? place.name ?? undefined };
  } catch {
    return undefined;
  }
}
