/*
 * Holds the draft of one product comment and sends it to the mall. Photos are chosen and kept
 * locally, and publish checks the text and the login before send uploads them and posts the
 * comment. If the answer to a post is lost, the next attempt first asks whether the comment is
 * already there, so that it is not stored twice.
 */
import { askPhoto } from '../../components/photos/askPhoto';
import { uploadPhoto } from '../../components/photos/uploadPhoto';
import { ShopBaseUrl } from '../../core/api/hosts';
import { AddCommentUrl } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { isCommented } from './uncommented';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;
type Params = { image: string; recodeId: Id; productId: Id; skuId: Id; type: number };

export const mostPhotos = 6;
export const longestComment = 40;

/**
 * Every score starts at the top. The object is shared by all editors, so rate builds a new one
 * instead of changing it.
 */
const best = { goods: 5, packing: 5, speed: 5, courier: 5 };
export type Scored = keyof typeof best;

/** What a member says of something they bought. */
export class CommentEditor {
  scores = best;
  isAnonymous = false;
  /** As data addresses, until the comment is sent. */
  photos: string[] = [];
  text = '';
  isChoosing = false;
  readonly sending = new Latch();
  /** The mall may hold a comment whose answer was lost. */
  private mayBeStored = false;

  constructor(
    private readonly needs: Needs,
    readonly params: Params,
  ) {
    makeModel(this);
  }

  rate(what: Scored, score: number): void {
    this.scores = { ...this.scores, [what]: score };
  }

  type(text: string): void {
    this.text = text;
  }

  toggleName(): void {
    this.isAnonymous = !this.isAnonymous;
  }

  choose(isChoosing: boolean): void {
    this.isChoosing = isChoosing;
  }

  /**
   * Closes the source sheet before asking for the photo. If none comes back, the draft stays as it
   * was.
   */
  async pick(from: 'camera' | 'album'): Promise<void> {
    this.choose(false);
    const photo = await askPhoto(this.needs, from);
    if (photo) this.add(photo);
  }

  remove(index: number): void {
    this.photos = this.photos.filter((_photo, place) => place !== index);
  }

  /**
   * The text is checked before the login, so nobody is asked to log in for an empty comment.
   */
  async publish(): Promise<void> {
    const { HUD, requireLogin } = this.needs;
    if (!this.text) HUD.show('请输入评价内容');
    else if (requireLogin()) await this.sending.run(this.send);
  }

  /**
   * Keeps the first six: a photo added to a full set is dropped and no earlier one is pushed out.
   */
  private add(photo: string): void {
    this.photos = [...this.photos, photo].slice(0, mostPhotos);
  }

  private async send(): Promise<void> {
    const { api, appStore, HUD, life, navigator } = this.needs;
    const { recodeId, productId, skuId, type } = this.params;
    const { goods, packing, speed, courier } = this.scores;
    // The member is remembered here because the uploads take time; the comparison further down
    // relies on it.
    const mid = appStore.id;
    if (this.mayBeStored) {
      const isStored = await isCommented(api, mid, recodeId);
      // Undefined means the question itself got no usable answer. Posting now could store a second
      // comment, so the attempt ends here and the flag stays set for the next one.
      if (isStored === undefined) return HUD.show('暂时无法查询评价，请稍后再试');
      if (isStored) return navigator.replace('CommentSuccessPage');
    }
    // Uploads run side by side, but the results keep the order of the photos. A single empty
    // result stops the whole comment before anything is posted.
    const imgs = await Promise.all(this.photos.map((photo) => uploadPhoto(api, photo)));
    if (imgs.includes('')) return HUD.show('上传图片失败');
    // Who left or logged out meanwhile has thought better of it.
    if (life.ended || appStore.id !== mid) return;
    const outcome = await api.post(ShopBaseUrl + AddCommentUrl, {
      mid,
      record_id: recodeId,
      product_id: productId,
      type,
      sku_id: skuId,
      goods_score: goods,
      lo_package_score: packing,
      lo_distribution_score: speed,
      lo_courier_score: courier,
      comment: this.text,
      imgs: imgs.join(','),
      is_anonymous: this.isAnonymous ? 1 : 0,
    });
    // Only a missing answer leaves the matter open. A clear refusal resets the flag, so the next
    // attempt posts without asking first.
    this.mayBeStored = outcome.kind === 'none';
    HUD.show(messageOf(outcome));
    if (isOk(outcome)) navigator.replace('CommentSuccessPage');
  }
}
