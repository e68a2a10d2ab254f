jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'));
// Its classes extend native ones, which a test has not.
jest.mock('expo-media-library', () => ({ Asset: { create: async () => ({}) } }));
jest.mock('react-native-webview', () => ({
  WebView({ onLoadEnd }: { onLoadEnd?: () => void }) {
    jest.requireActual<typeof import('react')>('react').useEffect(() => onLoadEnd?.(), []);
    return null;
  },
}));
