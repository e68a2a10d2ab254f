import { ImageManipulator } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';

export type Photo = { uri: string; base64: string; mime: string; width: number; height: number };
type Wish = {
  from: 'camera' | 'album';
  /** The user cuts it to a square. */
  square?: boolean;
  /** Pixels of its longer side at most. */
  longest?: number;
};

/** A photo; undefined when the user picked none, 'denied' when the app may not use the camera. Rejects when either fails. */
export async function pickPhoto({ from, square = false, longest }: Wish): Promise<Photo | 'denied' | undefined> {
  const options: ImagePickerOptions = {
    mediaTypes: ['images'],
    base64: true,
    quality: 0.7,
    ...(square && { allowsEditing: true, aspect: [1, 1] }),
  };
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return 'denied';
  const pick = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const photo = (await pick(options)).assets?.[0];
  if (!photo?.base64) return undefined;
  const { uri, base64, mimeType = 'image/jpeg', width, height } = photo;
  if (longest && Math.max(width, height) > longest) {
    return shrink(uri, width > height ? { width: longest } : { height: longest });
  }
  return { uri, base64, mime: mimeType, width, height };
}

async function shrink(uri: string, size: { width: number } | { height: number }): Promise<Photo | undefined> {
  const image = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  const { base64, ...photo } = await image.saveAsync({ base64: true, compress: 1 });
  return base64 ? { ...photo, base64, mime: 'image/jpeg' } : undefined;
}
