/*
 * Asks the mall for pictures of a goods that a member can share, and hands them to a PageShare
 * together with the mini-program card. Asking for the card starts two requests: the one for
 * shareUseImage runs on by itself, while the card waits for the first template. The second
 * template is asked for only on a drag. What arrives is kept in fields that PageShare reads
 * through callbacks, and forget empties them for the next member.
 */
import { PageShare } from '../../components/share/PageShare';
import { ShareRecordKind } from '../../components/share/shareCodes';
import type { MiniProgramShareCard } from '../../components/share/WeChatShare';
import { ShopBaseUrl } from '../../core/api/hosts';
import { newShareGoodsUrl, newShopShareImgURL } from '../../core/api/shopPaths';
import { isOk } from '../../core/request/reply';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asText } from '../../core/util/read';
import { shareCard } from './shareCard';

type SharedGoods = { id: string; skuId: string; name: string; price: string };

/** The share pictures of a goods page: two to choose from, and the one on the mini-program card. */
export class GoodsShare {
  shareImages: string[] = [];
  shareUseImage = '';
  readonly page: PageShare;
  private firstPicture = '';
  private hasAskedSecond = false;

  constructor(
    private readonly needs: ScreenContext,
    private readonly goods: () => SharedGoods,
  ) {
    makeModel(this);
    onMemberChange(needs, this.forget);
    this.page = new PageShare(needs, {
      card: this.getCard,
      cardPicture: () => this.shareUseImage,
      pictures: () => this.shareImages,
      onDrag: () => void this.fetchSecond(),
      record: () => ({ kind: ShareRecordKind.goods }),
    });
  }

  /** Fetched once for each member. */
  async getCard(): Promise<MiniProgramShareCard | undefined> {
    // Not awaited, so the card does not wait for this picture; cardPicture reads it later, when it
    // has come.
    void this.fetchUseImage();
    // Asks only while there is no first picture. A failed request leaves '' here, so the next call
    // tries again.
    this.firstPicture ||= await this.fetchPicture(1);
    if (!this.firstPicture) return undefined;
    const { appStore } = this.needs;
    const { id, skuId, name } = this.goods();
    return shareCard(appStore, {
      goodsId: id,
      page: `details/details?reCode=${appStore.reCode}&goodsId=${id}&uid=${appStore.id}&skuid=${skuId}`,
      title: `【${name}】`,
      thumbUrl: this.firstPicture,
    });
  }

  /** The member turns to the second picture. */
  async fetchSecond(): Promise<void> {
    if (this.hasAskedSecond) return;
    // Set before the request goes out, so another drag during the wait does not add the same
    // picture twice.
    this.hasAskedSecond = true;
    const uncover = this.needs.loading.cover();
    await this.fetchPicture(2);
    uncover();
  }

  async fetchUseImage(): Promise<void> {
    const { api, appStore } = this.needs;
    if (this.shareUseImage || !appStore.isLogin) return;
    // Noted before the request, because another member may be logged in by the time the answer
    // comes; such an answer is dropped below.
    const member = appStore.id;
    const { id, skuId, price } = this.goods();
    const body = { product_id: id, product_sku_id: skuId, share_price: price };
    const outcome = await api.post(ShopBaseUrl + newShopShareImgURL, body, { as: 'member', isQuiet: true });
    if (isOk(outcome) && appStore.id === member) this.shareUseImage ||= asText(outcome.reply.img);
  }

  private async fetchPicture(template: 1 | 2): Promise<string> {
    const { api, appStore } = this.needs;
    const member = appStore.id;
    const { id, skuId, price } = this.goods();
    const body = { product_sku_id: skuId, product_id: id, ql_mid: appStore.ql_mid, share_price: price, temp_id: template };
    const outcome = await api.post(ShopBaseUrl + newShareGoodsUrl, body, { as: 'member' });
    // An empty string stands for a failed request as well as for an answer that came after a
    // change of member. Neither gets into shareImages.
    const picture = isOk(outcome) && appStore.id === member ? asText(outcome.reply.img) : '';
    if (picture) this.shareImages = [...this.shareImages, picture];
    return picture;
  }

  /** The pictures carry the code of the member they were drawn for. */
  private forget(): void {
    this.shareImages = [];
    this.shareUseImage = '';
    this.firstPicture = '';
    this.hasAskedSecond = false;
  }
}
