import { ShopBaseUrl, UploadBaseUrl } from '../../core/api/hosts';
import { UploadImage } from '../../core/api/leaderPaths';
import { JdGoldImageInfoUrl, UploadGoldImageUrl } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asText } from '../../core/util/read';
import { openAppSettings } from '../../platform/openUrl/openUrl';
import { pickPhoto } from '../../platform/photoPicker/photoPicker';

/** Nothing handed in, or waiting for the reviewers; later states have no page. */
export const reviewState = { none: 0, waiting: 1 } as const;

/** A screenshot for the partner's reviewers. */
export class ScreenshotReview {
  /** The chosen picture as a data address. */
  image = '';
  choosing = false;
  readonly sending = new Latch();
  readonly state: Loader<number>;

  constructor(private readonly context: ScreenContext) {
    makeModel(this);
    onMemberChange(context, () => {
      this.image = '';
    });
    this.state = new Loader(context, {
      ask: (api) => api.get(ShopBaseUrl + JdGoldImageInfoUrl, { mid: context.appStore.id }),
      read: ({ data }) => asNumber(asRecord(data).state),
      member: true,
    });
  }

  load(): Promise<void> {
    return this.state.load();
  }

  setChoosing(choosing: boolean): void {
    this.choosing = choosing;
  }

  async pick(from: 'camera' | 'album'): Promise<void> {
    this.setChoosing(false);
    const { alerts, appStore } = this.context;
    const member = appStore.id;
    const photo = await pickPhoto({ from, longest: 300 });
    if (photo === 'denied') {
      const message = '希望能获取您手机的相机和照片权限, 以便您使用完整的APP功能, 可以再设置中修改!';
      const buttons = [{ text: '重试' }, { text: '好的' }];
      if ((await alerts.ask({ title: '没有权限', message, buttons })) === 0) openAppSettings();
    } else if (photo && appStore.id === member) {
      this.setImage(photo.base64);
    }
  }

  submit(): void {
    if (this.image) void this.sending.run(this.send);
    else this.context.HUD.show('请选择要上传的图片');
  }

  private setImage(base64: string): void {
    // The server expects this kind, whatever the picture's own.
    this.image = `data:image/png;base64,${base64}`;
  }

  private async send(): Promise<void> {
    const { api, appStore, HUD } = this.context;
    const mid = appStore.id;
    const upload = await api.post(UploadBaseUrl + UploadImage, { file: this.image });
    const pic = asText(upload.reply?.url);
    if (!pic) return HUD.show('上传图片失败');
    const outcome = await api.post(ShopBaseUrl + UploadGoldImageUrl, { mid, pic }, { as: 'member' });
    if (appStore.id !== mid) return;
    if (isOk(outcome)) this.state.set(reviewState.waiting);
    else HUD.show(messageOf(outcome));
  }
}
