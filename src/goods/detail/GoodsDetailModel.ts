/*
 * Holds the state of a goods page and answers its taps. DetailLoader brings the goods and
 * DeliveredSku the chosen sku with its place; the share card and the spec sheet draw on both. A
 * tap passes the check for login or membership, waits in whenKnown until the sku is there, and
 * ends in the spec sheet or on the settle page. When the sheet closes, its goods, sku and number
 * become the page's own.
 */
import { isOk, type Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { GoodsShare } from '../share/GoodsShare';
import { askGoods } from '../shared/askGoods';
import { currentPrice } from '../shared/currentPrice';
import { DeliveredSku } from '../shared/DeliveredSku';
import { DetailLoader } from '../shared/detailFrame/DetailLoader';
import { readGoodsDetail, type GoodsDetail } from '../shared/goodsRecord';
import { fetchSignStatic } from '../shared/signStatic';
import { GoodsSpecModel, type SpecSheetResult } from '../specSheet/GoodsSpecModel';
import { firstSkuOf } from '../specSheet/specSelection';

type Params = {
  id: string;
  skuId: string;
  activityId: string;
  goodsIsFlash: boolean;
  isBuy: number;
  comeFromFree: boolean;
};

export class GoodsDetailModel {
  id = '';
  skuId = '';
  num = 1;
  /** The open spec sheet. */
  sheet: GoodsSpecModel | undefined = undefined;
  readonly comeFromFree: boolean;
  readonly page: DetailLoader<GoodsDetail>;
  readonly sku: DeliveredSku;
  readonly share: GoodsShare;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    // Methods such as askGoods and openSheet are handed over bare and use `this`, so they have to
    // be bound to the model before the first of them is passed on below.
    makeModel(this);
    this.id = params.id;
    this.skuId = params.skuId;
    this.comeFromFree = params.comeFromFree;
    this.page = new DetailLoader(needs, {
      // A function, because id changes when the sheet is closed with another goods; a plain value
      // would stay at the first one.
      id: () => this.id,
      ask: this.askGoods,
      read: ({ data }) => readGoodsDetail(data),
      nameOf: ({ goodName }) => goodName,
    });
    this.sku = new DeliveredSku(needs, {
      skuId: () => this.skuId,
      onRecord: () => void this.share.fetchUseImage(),
      onLogin: () => fetchSignStatic(needs),
    });
    // Read anew on each call. Until the goods or the sku has come, the name or the price is an
    // empty text.
    this.share = new GoodsShare(needs, () => ({
      id: this.id,
      skuId: this.skuId,
      name: this.page.value?.goodName ?? '',
      price: this.sku.record ? currentPrice(this.sku.record).amount : '',
    }));
  }

  start(): void {
    // A sku named by the opener is asked for alongside the goods, and its promise is handed to the
    // load. Without one there is nothing to open yet, and askGoods does it later.
    void this.page.load(true, this.skuId ? this.sku.open() : undefined);
    fetchSignStatic(this.needs);
  }

  /** What the opener said counts until the sku itself is known. */
  get goodsIsFlash(): boolean {
    // ?? falls back only while there is no answer, so a false from the sku wins over a true from
    // the opener.
    return this.sku.record?.actInfo.isSeckillAct ?? this.params.goodsIsFlash;
  }

  /**
   * Falls back to the opener's word in the same way; an actType of 0 counts as known and is not
   * replaced by isBuy.
   */
  get flashState(): number {
    return this.sku.record?.actInfo.actType ?? this.params.isBuy;
  }

  get isMember(): boolean {
    return this.needs.appStore.isMember;
  }

  chooseSpec(): void {
    // When the login is still lacking, nothing is left waiting in whenKnown, so this tap does not
    // open a sheet later on.
    if (this.requireLogin()) this.sku.whenKnown(this.openSheet);
  }

  buy(): void {
    // Others than members go through chooseSpec, which requires the login first. On a page opened
    // for a free piece their tap does nothing, in step with the button that buyLabel turns off.
    if (this.isMember) this.sku.whenKnown(this.buyAsMember);
    else if (!this.comeFromFree) this.chooseSpec();
  }

  openCart(): void {
    // The cart gets a way to load this page again, so that the count on the foot's badge can
    // follow what was changed there.
    if (this.requireLogin()) this.needs.navigator.push('shoppingCart', { refreshData: () => void this.page.load() });
  }

  /** Editors' pages name a goods without its sku: the page then begins with the first. */
  private async askGoods(): Promise<Outcome> {
    const outcome = await askGoods(this.needs, { id: this.id, skuId: this.skuId, activityId: this.params.activityId });
    // skuId has to be set before sku.open(), because DeliveredSku reads it through its function.
    // Waiting here keeps the outcome back until that sku has been asked for.
    if (!this.skuId && isOk(outcome)) {
      this.skuId = firstSkuOf(readGoodsDetail(outcome.reply.data).saleList);
      await this.sku.open();
    }
    return outcome;
  }

  private buyAsMember(): void {
    const { sku, comeFromFree, page } = this;
    // Without an address nothing goes on. With one, an ordinary goods opens the sheet, while a
    // free piece skips it and is claimed only if the goods says isSend.
    if (!sku.place.require('请填写收货地址')) return;
    if (!comeFromFree) this.chooseSpec();
    else if (page.value?.isSend) this.claim(page.value);
  }

  private openSheet(): void {
    const { page, sku, needs } = this;
    // The sheet needs both the goods and the sku; while either is lacking, the tap opens nothing.
    if (!sku.canBeBought() || !sku.record || !page.value) return;
    this.sheet = new GoodsSpecModel(needs, {
      data: page.value,
      specData: sku.record,
      place: sku.place,
      skuId: this.skuId,
      goodsId: this.id,
      number: this.num,
      showShoppingCar: !page.value.isVilla && !this.goodsIsFlash,
      onClose: this.onSheetClosed,
    });
  }

  /** The page goes on with the sku that the sheet was left with. */
  private onSheetClosed({ goodsId, skuId, num, record }: SpecSheetResult): void {
    // The new id and skuId have to be in place before the two loads, which read them anew. sku.set
    // shows the sheet's record at once, and the load after it asks for a fresh one.
    this.sheet = undefined;
    this.id = goodsId;
    this.skuId = skuId;
    this.sku.set(record);
    this.num = num;
    void this.page.load(false);
    void this.sku.load();
  }

  private claim({ channelId }: GoodsDetail): void {
    const { address } = this.sku.place;
    // A claim is for one piece, whatever number was left in num.
    const order = { goodId: this.id, skuId: this.skuId, productNum: 1, address, channelId, type: 1 };
    this.needs.navigator.push('settleAccounts', order);
  }

  private requireLogin(): boolean {
    return this.needs.requireLogin({ delay: 500 });
  }
}
