import type { ScreenContext } from '../../core/screen/screenContext';
import { openAppSettings } from '../../platform/openUrl/openUrl';
import { pickPhoto } from '../../platform/photoPicker/photoPicker';

type Words = { title: string; message: string; retry: string; cancel: string };

const noCamera: Words = {
  title: '没有相机权限',
  message: '希望能获取您手机的相机和照片权限, 以便您使用完整的APP功能, 可以点击修改按钮进行修改!',
  retry: '修改',
  cancel: '取消',
};

/** A small photo as the upload takes it. Nothing when none came, which is told unless the member wanted none, or when the member is another by then. */
export async function askPhoto(
  { alerts, appStore }: Pick<ScreenContext, 'alerts' | 'appStore'>,
  from: 'camera' | 'album',
  { title, message, retry, cancel }: Words = noCamera,
): Promise<string | undefined> {
  const { id } = appStore;
  const photo = await pickPhoto({ from, longest: 300 }).catch(({ message }: Error) => {
    void alerts.tell('提示', message);
  });
  if (photo === 'denied') {
    const buttons = [{ text: cancel, style: 'cancel' as const }, { text: retry }];
    if ((await alerts.ask({ title, message, buttons })) === 1) openAppSettings();
    return undefined;
  }
  // The server expects this kind, whatever the picture's own.
  return photo && appStore.id === id ? `data:image/png;base64,${photo.base64}` : undefined;
}
