import { ImageManipulator } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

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
  const { uri, width, height } = photo;
  const edit = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > longest) edit.resize(width > height ? { width: longest } : { height: longest });
  const { base64 } = await (await edit.renderAsync()).saveAsync({ base64: true, compress: 1 });
  return base64 ? { base64 } : undefined;
}
