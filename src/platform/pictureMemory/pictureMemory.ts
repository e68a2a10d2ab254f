import { Image } from 'expo-image';
import { Platform } from 'react-native';

const most = 150 * 1024 * 1024;

/** Without a limit, iPhones keep every picture that a list has shown, in its full size, until memory runs short. */
export function limitPictureMemory(): void {
  if (Platform.OS === 'ios') Image.configureCache({ maxMemoryCost: most });
}
