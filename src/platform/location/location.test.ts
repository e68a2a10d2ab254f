import * as Location from 'expo-location';
import { AppState, type AppStateStatus } from 'react-native';

import { onForeground } from '../foreground/foreground';
import { locate } from './location';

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
  const status = { granted: false, canAskAgain: true } as Location.LocationPermissionResponse;
  jest.mocked(Location.getForegroundPermissionsAsync).mockImplementation(async () => status);
  const request = jest.mocked(Location.requestForegroundPermissionsAsync).mockImplementation(async () => {
    tell('background');
    tell('active');
    return status;
  });
  const fixes: ReturnType<typeof locate>[] = [];
  onForeground(() => void fixes.push(locate()));
  fixes.push(locate());
  for (let turn = 0; turn < 20; turn++) await Promise.resolve();
  expect(await Promise.all(fixes)).toEqual([undefined, undefined]);
  expect(request).toHaveBeenCalledTimes(1);

  status.granted = true;
  expect(await locate()).toMatchObject({ latitude: 30, city: '杭州市' });
  jest.mocked(Location.reverseGeocodeAsync).mockResolvedValue([{ city: 'Hangzhou' } as Location.LocationGeocodedAddress]);
  expect(await locate()).toEqual({ latitude: 30, longitude: 120 });
});
