import * as SplashScreen from 'expo-splash-screen';

/** The picture that the phone itself shows while the app starts. */
export const launchScreen = {
  keep: () => void SplashScreen.preventAutoHideAsync().catch(() => undefined),
  hide: () => void SplashScreen.hideAsync().catch(() => undefined),
  /** What the splash screen shows: here the picture of the app's edition. */
  picture: (ofEdition: () => number) => ofEdition(),
};
