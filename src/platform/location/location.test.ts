/*
 * Checks the shared permission question, the town name that goes with a place, and the shift onto
 * mainland maps. The location library is replaced by mocks, while the foreground listener and the
 * shift run as they are. The first test walks one run of the app in order, because the note that
 * the question was asked stays in the location module from step to step.
 */
import * as Location from 'expo-location';
import { AppState, type AppStateStatus } from 'react-native';

import { onForeground } from '../foreground/foreground';
import { asOnMaps } from './asOnMaps';
import { locate, measurePlace } from './location';

jest.mock('expo-location', () => ({
  Accuracy: { Balanced: 3 },
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(async () => ({ coords: { latitude: 30, longitude: 120 } })),
  reverseGeocodeAsync: jest.fn(async () => [{ city: '杭州市', formattedAddress: '文三路' }]),
}));

test('a question that takes the app to the background and back is asked once, whatever its answer', async () => {
  let tell: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, handler) => {
    tell = handler as typeof tell;
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>;
  });
  // One object serves each answer, so setting `granted` on it later changes what the next look at
  // the permission finds.
  const status = { granted: false, canAskAgain: true } as Location.LocationPermissionResponse;
  jest.mocked(Location.getForegroundPermissionsAsync).mockImplementation(async () => status);
  const request = jest.mocked(Location.requestForegroundPermissionsAsync).mockImplementation(async () => {
    // Coming back to the foreground starts a second `locate` while the first still waits for its
    // answer; that one must not ask again.
    tell('background');
    tell('active');
    return status;
  });
  const fixes: ReturnType<typeof locate>[] = [];
  onForeground(() => void fixes.push(locate()));
  fixes.push(locate());
  // `Promise.all` reads the array at once, so the second fix has to be pushed before; these turns
  // let the pending promises get that far.
  for (let turn = 0; turn < 20; turn++) await Promise.resolve();
  expect(await Promise.all(fixes)).toEqual([undefined, undefined]);
  expect(request).toHaveBeenCalledTimes(1);

  status.granted = true;
  expect(await locate()).toMatchObject({ city: '杭州市', address: '文三路' });
  // A town without Chinese characters is dropped together with its address, which leaves the bare
  // coordinates.
  jest.mocked(Location.reverseGeocodeAsync).mockResolvedValue([{ city: 'Hangzhou' } as Location.LocationGeocodedAddress]);
  expect(Object.keys((await locate())!)).toEqual(['latitude', 'longitude']);

  // The measured place comes back unshifted, and the geocoder was given that one too.
  expect(await measurePlace()).toEqual({ latitude: 30, longitude: 120 });
  expect(Location.reverseGeocodeAsync).toHaveBeenLastCalledWith({ latitude: 30, longitude: 120 });
});

// Rows without a second pair expect their own input back, through the defaults of the last two
// parameters.
test.each([
  ['Shanghai', 31.1774, 121.5272, 31.1753, 121.5315],
  ['Shenzhen', 22.535, 114.06, 22.5323, 114.0651],
  ['Urumqi', 43.82, 87.6, 43.8212, 87.6028],
  ['Hong Kong', 22.282, 114.158],
  ['Macau', 22.157, 113.557],
  ['Taipei', 25.03, 121.56],
  ['Seoul', 37.56, 126.97],
  ['Hanoi', 21.03, 105.85],
])('a phone in %s at %d, %d', (_city, latitude, longitude, north = latitude, east = longitude) => {
  const place = asOnMaps({ latitude, longitude });
  expect([place.latitude.toFixed(4), place.longitude.toFixed(4)]).toEqual([north.toFixed(4), east.toFixed(4)]);
});
