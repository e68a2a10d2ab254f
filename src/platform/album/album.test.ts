import { File } from 'expo-file-system';
import { Asset } from 'expo-media-library';
import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { PermissionsAndroid, Platform, TurboModuleRegistry } from 'react-native';

import { saveImage } from './album';
import { saveView } from './saveView';

jest.mock('expo-file-system', () => {
  const cached = { uri: 'file:///cache/picture.png', exists: true, delete: jest.fn() };
  return {
    Paths: { cache: 'cache' },
    File: Object.assign(
      jest.fn(() => cached),
      { downloadFileAsync: jest.fn(), cached },
    ),
  };
});
jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() } }));
jest.mock('expo-media-library/legacy', () => ({ saveToLibraryAsync: jest.fn() }));

const download = jest.mocked(File.downloadFileAsync);
const cached = (File as unknown as { cached: { uri: string; delete: jest.Mock } }).cached;
const check = jest.spyOn(PermissionsAndroid, 'check');
const request = jest.spyOn(PermissionsAndroid, 'request');
const address = 'https://example.com/poster.png';

function phone(OS: 'ios' | 'android', Version: number) {
  jest.replaceProperty(Platform, 'OS', OS);
  Object.defineProperty(Platform, 'Version', { value: Version, configurable: true });
}

beforeEach(() => {
  jest.clearAllMocks();
  phone('android', 34);
  download.mockResolvedValue(cached as never);
  jest.mocked(Asset.create).mockResolvedValue({} as never);
  jest.mocked(saveToLibraryAsync).mockResolvedValue();
  check.mockResolvedValue(false);
  request.mockResolvedValue('granted');
});

test('iOS hands the album the address itself', async () => {
  phone('ios', 18);
  expect(await saveImage(address)).toBe(true);
  expect(saveToLibraryAsync).toHaveBeenCalledWith(address);
  expect(download).not.toHaveBeenCalled();
});

test('iOS fetches a picture whose address does not say that it is one', async () => {
  phone('ios', 18);
  expect(await saveImage('https://example.com/poster?id=1')).toBe(true);
  expect(saveToLibraryAsync).toHaveBeenCalledWith(cached.uri);
});

test('Android downloads, saves and cleans up, and asks nothing from version 11 on', async () => {
  expect(await saveImage(address)).toBe(true);
  expect(Asset.create).toHaveBeenCalledWith(cached.uri);
  expect(cached.delete).toHaveBeenCalledTimes(1);
  expect(request).not.toHaveBeenCalled();
});

test.each([
  ['granted before', true, 'granted', 0, true],
  ['granted now', false, 'granted', 1, true],
  ['refused', false, 'denied', 1, false],
] as const)('older Android, permission %s', async (_, before, answer, asked, saved) => {
  phone('android', 29);
  check.mockResolvedValue(before);
  request.mockResolvedValue(answer);
  expect(await saveImage(address)).toBe(saved);
  expect(request).toHaveBeenCalledTimes(asked);
  expect(download).toHaveBeenCalledTimes(saved ? 1 : 0);
});

test.each([
  ['no address', '', () => undefined],
  ['a file of the phone', 'file:///data/secret.png', () => undefined],
  ['a failed download', address, () => download.mockRejectedValue(new Error('404'))],
  ['an album that refuses', address, () => jest.mocked(Asset.create).mockRejectedValue(new Error('full'))],
  ['a broken permission check', address, () => (phone('android', 28), check.mockRejectedValue(new Error()))],
])('%s is a failure, and leaves no file', async (_, from, arrange) => {
  arrange();
  expect(await saveImage(from)).toBe(false);
  expect(cached.delete).toHaveBeenCalledTimes(download.mock.calls.length);
});

test.each([
  ['ios', [['file:///tmp/view.png']], []],
  ['android', [], [['file:///tmp/view.png']]],
] as const)('a drawn view goes into the album of %s without a right to read it', async (OS, old, added) => {
  phone(OS, 34);
  const captureRef = async () => '/tmp/view.png';
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({ captureRef } as never);
  expect(await saveView({ current: 7 as never })).toBe(true);
  expect(jest.mocked(saveToLibraryAsync).mock.calls).toEqual(old);
  expect(jest.mocked(Asset.create).mock.calls).toEqual(added);
});
