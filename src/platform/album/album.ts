import { File, Paths } from 'expo-file-system';
import { Asset } from 'expo-media-library';
import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { PermissionsAndroid, Platform } from 'react-native';

/** Puts a picture of the web into the phone's album. Whatever goes wrong ends in false. */
export async function saveImage(address: string): Promise<boolean> {
  if (!/^https?:\/\//i.test(address)) return false;
  try {
    if (Platform.OS === 'ios') await saveImageAlbumIos(address);
    else if (await mayWrite()) await saveImageAlbumAndroid(address);
    else return false;
    return true;
  } catch {
    return false;
  }
}

/** Puts a picture file of the app's own into the album. */
export async function saveFile(uri: string): Promise<boolean> {
  if (Platform.OS === 'ios') await saveToLibraryAsync(uri);
  else if (await mayWrite()) await Asset.create(uri);
  else return false;
  return true;
}

/** The album loads the address itself, if its end tells that it is a picture. */
async function saveImageAlbumIos(address: string): Promise<void> {
  if (/^[^?#]+\.(png|jpe?g|gif|heic|webp)([?#]|$)/i.test(address)) await saveToLibraryAsync(address);
  else await withCachedFile(address, (file) => saveToLibraryAsync(file.uri));
}

const saveImageAlbumAndroid = (address: string) => withCachedFile(address, (file) => Asset.create(file.uri));

/** From Android 11 on an app may add to the album unasked, and later ones refuse the old permission. */
async function mayWrite(): Promise<boolean> {
  if (Number(Platform.Version) >= 30) return true;
  const permission = PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE;
  if (await PermissionsAndroid.check(permission)) return true;
  const answer = await PermissionsAndroid.request(permission, {
    title: '需要访问读写权限',
    message: '访问读写权限以保存图片到本地',
    buttonPositive: '确定',
  });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

async function withCachedFile(address: string, handOver: (file: File) => Promise<unknown>): Promise<void> {
  const file = new File(Paths.cache, `save-${Date.now()}.png`);
  try {
    await File.downloadFileAsync(address, file);
    await handOver(file);
  } finally {
    if (file.exists) file.delete();
  }
}
