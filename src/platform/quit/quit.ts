import { BackHandler, NativeModules, Platform } from 'react-native';

/** Ends the app. iPhones leave that to a module of the app's own. */
export function quitApp(): void {
  if (Platform.OS === 'ios') (NativeModules.APPManage as { exitApp(): void } | undefined)?.exitApp();
  else BackHandler.exitApp();
}
