/*
 * Holds what the upload page needs: the chosen picture, whether the source sheet is open, and how
 * far the review has come. A picture passes from pick to submit, is uploaded first, and its
 * address is then handed in. Success sets the loaded state directly, which changes the page
 * without another request.
 */
import { askPhoto } from '../../components/photos/askPhoto';
import { uploadPhoto } from '../../components/photos/uploadPhoto';
import { ShopBaseUrl } from '../../core/api/hosts';
import { JdGoldImageInfoUrl, UploadGoldImageUrl } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord } from '../../core/util/read';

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
    this.state = new Loader(context, {
      ask: (api) => api.get(ShopBaseUrl + JdGoldImageInfoUrl, { mid: context.appStore.id }, { as: 'system' }),
      // A reply without a usable state should land on a number here, since the page compares it
      // with reviewState.
      read: ({ data }) => asNumber(asRecord(data).state),
      // Whoever the reviewers know nothing of may hand something in.
      accept: ({ kind }) => kind === 'reply',
      member: true,
      renews: true,
    });
  }

  load(): Promise<void> {
    return this.state.load();
  }

  setChoosing(choosing: boolean): void {
    this.choosing = choosing;
  }

  /**
   * The sheet is closed before the photo is asked for, so it is gone while the camera, album or an
   * alert is up.
   */
  async pick(from: 'camera' | 'album'): Promise<void> {
    this.setChoosing(false);
    const image = await askPhoto(this.context, from, {
      title: '没有权限',
      message: '希望能获取您手机的相机和照片权限, 以便您使用完整的APP功能, 可以再设置中修改!',
      retry: '重试',
      cancel: '好的',
    });
    // When no picture comes back, the one chosen earlier stays.
    if (image) this.setImage(image);
  }

  /**
   * The latch takes one run at a time: a second tap during an upload sends nothing more.
   */
  submit(): void {
    if (this.image) void this.sending.run(this.send);
    else this.context.HUD.show('请选择要上传的图片');
  }

  private setImage(image: string): void {
    this.image = image;
  }

  private async send(): Promise<void> {
    const { api, appStore, HUD } = this.context;
    // Remembered before the first await, because appStore.id may change during the upload.
    const mid = appStore.id;
    const pic = await uploadPhoto(api, this.image);
    if (!pic) return HUD.show('上传图片失败');
    const outcome = await api.post(ShopBaseUrl + UploadGoldImageUrl, { mid, pic });
    // If the id has changed meanwhile, the outcome belongs to someone else and is dropped, message
    // included.
    if (appStore.id !== mid) return;
    // `image` is left alone on refusal, so the same picture can be sent again.
    if (isOk(outcome)) this.state.set(reviewState.waiting);
    else HUD.show(messageOf(outcome));
  }
}
