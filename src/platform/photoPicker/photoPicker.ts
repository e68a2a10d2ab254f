import { ImageManipulator } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
} from 'expo-image-picker';

export type Photo = { base64: string };
type Wish = {
  from: 'camera' | 'album';
  /** Pixels of its longer side at most. */
  longest: number;
};

/** A photo as JPEG; undefined when the user picked none, 'denied' when the app may not use the camera. Rejects when either fails. */
export async function pickPhoto({ from, longest }: Wish): Promise<Photo | 'denied' | undefined> {
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return 'denied';
  const pick = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  // As the file that it is: as text, or coded anew in its full size, a photo may need more memory than the phone has.
  const photo = (await pick({ mediaTypes: ['images'], quality: 1 })).assets?.[0];
  if (!photo) return undefined;
  return { base64: await shrink(photo, longest) };
}

async function shrink({ uri, width, height }: ImagePickerAsset, longest: number): Promise<string> {
  try {
    const edit = ImageManipulator.manipulate(uri);
    if (Math.max(width, height) > longest) edit.resize(width > height ? { width: longest } : { height: longest });
    const { base64 } = await (await edit.renderAsync()).saveAsync({ base64: true, compress: 1 });
    if (base64) return base64;
  } catch {
    // Browsers do not tell why, and phones only in English.
  }
  throw new Error('这张照片打不开，请换一张');
}
