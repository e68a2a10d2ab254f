import type { Fix, Place } from './types';

const cityCentre: Fix = { latitude: 39.9042, longitude: 116.4074, city: '北京市', address: '北京市东城区' };

/** The browser is not asked for its place at start; without a standing permission it is in the city's centre. */
export async function measurePlace(): Promise<Place> {
  const permission = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => undefined);
  if (permission?.state !== 'granted') return cityCentre;
  return new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      () => resolve(cityCentre),
      { timeout: 10_000 },
    );
  });
}

/** The same place for the servers and their maps. */
export async function locate(): Promise<Fix> {
  const measured = await measurePlace();
  if (measured === cityCentre) return cityCentre;
  // Few browsers tell their place, so the others do without this script.
  return import('./asOnMaps').then(
    ({ asOnMaps }) => asOnMaps(measured),
    () => measured,
  );
}
