import * as Location from 'expo-location';

import { asOnMaps } from './asOnMaps';
import type { Fix, Place } from './types';

let wasAsked = false;

/** Android takes the app to the background for each question, so it is asked once a run, and only if it can help. */
async function mayLocate(): Promise<boolean> {
  const { granted, canAskAgain } = await Location.getForegroundPermissionsAsync();
  if (granted || !canAskAgain || wasAsked) return granted;
  wasAsked = true;
  return (await Location.requestForegroundPermissionsAsync()).granted;
}

/** Where the phone measures itself, or nothing when the user or the phone gives no place. */
export async function measurePlace(): Promise<Place | undefined> {
  try {
    if (!(await mayLocate())) return undefined;
    const { coords } = await Location.getCurrentPositionAsync({
      accuracy: Location.Accuracy.Balanced,
      mayShowUserSettingsDialog: false,
    });
    return { latitude: coords.latitude, longitude: coords.longitude };
  } catch {
    return undefined;
  }
}

/** The same place for the servers and their maps. */
export async function locate(): Promise<Fix | undefined> {
  const measured = await measurePlace();
  if (!measured) return undefined;
  const [address] = await Location.reverseGeocodeAsync(measured).catch(() => []);
  const place = asOnMaps(measured);
  // A phone set to another language names the town in it, and the servers would not know it.
  if (!address?.city || !/[\u4e00-\u9fff]/.test(address.city)) return place;
  // Only Android writes the address out.
  return { ...place, city: address.city, address: address.formattedAddress ?? address.name ?? undefined };
}
