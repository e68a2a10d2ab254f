/*
 * Runs the sku sheet of normal goods, from the choice of a sku to the cart or the checkout. A
 * press that changes the sku starts `reload`, and its answer either becomes the confirmed record
 * or sets the choice back to the last confirmed sku. `isReady` stands before the cart and the
 * purchase and refuses both while an answer is awaited. `SheetExit` gives the result to the page
 * once, and `PurchaseNotes` remembers an addition whose answer was lost.
 */
import { ShopBaseUrl } from '../../core/api/hosts';
import { ShopCartCreate, ShopCartList } from '../../core/api/shopPaths';
import type { AlertButton } from '../../core/overlay/Alerts';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Latest } from '../../core/screen/ScreenLife';
import { PurchaseNotes } from '../../core/session/PurchaseNotes';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, asText } from '../../core/util/read';
import type { DeliveryPlace } from '../shared/DeliveryPlace';
import type { GoodsDetail, SpecButton } from '../shared/goodsRecord';
import { askSku, readSku, type SkuDetail } from '../shared/skuRecord';
import { SheetExit } from './SheetExit';
import { openSimilarGoods } from './similarGoods';
import { SpecChoice } from './SpecChoice';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'purchases' | 'requireLogin'>;

export type SpecSheetResult = { goodsId: string; skuId: string; num: number; record: SkuDetail };

type GoodsSpecInput = {
  data: GoodsDetail;
  specData: SkuDetail;
  place: DeliveryPlace;
  skuId: string;
  goodsId: string;
  number: number;
  showShoppingCar: boolean;
  onClose: (result: SpecSheetResult) => void;
};

/** Without a figure for the stock, a sku on sale can be had ten times. */
function getMaxCount({ isSale, inventory }: SkuDetail): number {
  // A stock of 0 counts as no figure: state 1 with 3 pieces gives 3, and state 1 with 0 gives 10.
  // State 0, or no `isSale`, gives 0, which `isSoldOut` goes by.
  return (isSale?.saleState ?? 0) > 0 ? inventory || 10 : 0;
}

/**
 * The sku sheet of normal goods. `specInfo` is the record of the sku that was last confirmed by the
 * mall; nothing can be bought while another one is being asked for.
 */
export class GoodsSpecModel {
  isReloading = false;
  readonly choice: SpecChoice;
  readonly adding = new Latch();
  /** The sku that `specInfo` tells of. */
  confirmedSkuId = '';
  private confirmed: SkuDetail | undefined = undefined;
  private readonly latest: Latest;
  private readonly exit: SheetExit;

  constructor(
    private readonly needs: Needs,
    readonly input: GoodsSpecInput,
  ) {
    makeModel(this);
    const { data, specData, skuId, number, onClose } = input;
    this.confirmedSkuId = skuId;
    this.choice = new SpecChoice({ rows: data.saleList, skuId, number, maximum: getMaxCount(specData) });
    this.latest = needs.life.latest();
    this.exit = new SheetExit(needs.life, () => onClose(this.result));
    // Asks at once, so that price and stock fit the current address; until the answer comes,
    // `specInfo` falls back on `specData`.
    void this.reload();
  }

  get specInfo(): SkuDetail {
    return this.confirmed ?? this.input.specData;
  }

  /** Left while another sku is on its way, the sheet gives back the one that it shows. */
  private get result(): SpecSheetResult {
    const { specInfo: record, choice, confirmedSkuId: skuId, input } = this;
    return { goodsId: record.productId || input.goodsId, skuId, num: choice.number, record };
  }

  get isSoldOut(): boolean {
    return this.choice.maximum < 1;
  }

  press(row: number, button: SpecButton): void {
    const { choice } = this;
    const before = choice.skuId;
    choice.press(row, button);
    // A press that leaves the sku as it was asks nothing of the mall.
    if (choice.skuId !== before) void this.reload();
  }

  /** A cover lies over the sheet while something is put into the cart. */
  close(): void {
    if (!this.adding.busy) this.exit.close();
  }

  async addToCart(): Promise<void> {
    const { api, HUD, purchases } = this.needs;
    const { choice, input } = this;
    if (!this.isReady()) return;
    // The latch also covers the question in `mayAdd`, so a second tap cannot add a second line
    // meanwhile.
    await this.adding.run(async () => {
      if (!(await this.mayAdd())) return;
      const line = { product_id: input.goodsId, product_sku_id: choice.skuId, uid: this.needs.appStore.id };
      const outcome = await api.post(ShopBaseUrl + ShopCartCreate, { ...line, product_num: choice.number }, { as: 'member' });
      // Any answer, even a refusal, settles the attempt and its note goes. With no answer the note
      // stays, and the next try reads the cart first.
      if (outcome.kind !== 'none') await purchases.drop(this.addition);
      HUD.show(isOk(outcome, 'status') ? '已加入购物车' : messageOf(outcome));
      // Goes to the exit directly: the latch is still busy here, so `this.close()` would do
      // nothing.
      if (isOk(outcome, 'status')) this.exit.close();
    });
  }

  buy(): void {
    const { choice, input, needs } = this;
    if (!this.isReady()) return;
    // Put together before leaving, as the push runs only after the sheet has closed.
    const order = { goodId: input.goodsId, skuId: choice.skuId, productNum: choice.number, address: input.place.address };
    this.exit.leave(() => needs.navigator.push('settleAccounts', { ...order, channelId: input.data.channelId, type: 1 }));
  }

  findSimilar(): void {
    const { specInfo, needs } = this;
    this.exit.leave(() => openSimilarGoods(needs.navigator, specInfo));
  }

  private isReady(): boolean {
    // While a sku is loading this refuses without a word; the login is asked for next, and the
    // specs last.
    if (this.isReloading || !this.needs.requireLogin({ toast: '请登录' })) return false;
    if (!this.choice.isComplete) this.needs.HUD.show('请选择规格');
    return this.choice.isComplete;
  }

  private get addition(): string {
    // The name holds member and sku, so a lost answer for one sku raises no question about
    // another.
    return PurchaseNotes.nameOf(this.needs.appStore.id, 'cart', this.choice.skuId);
  }

  /** After a lost answer the pieces may be in the cart already, which is read first. */
  private async mayAdd(): Promise<boolean> {
    const { alerts, api, appStore, purchases } = this.needs;
    const { addition, choice } = this;
    if (await purchases.find(addition)) {
      const outcome = await api.post(ShopBaseUrl + ShopCartList, { uid: appStore.id }, { as: 'member' });
      // If the cart cannot be read, nothing is added and the note stays for the next try.
      if (!isOk(outcome)) return false;
      const line = asRecords(outcome.reply.data).find(({ goodsSkuId }) => asText(goodsSkuId) === choice.skuId);
      const buttons: AlertButton[] = [{ text: '取消', style: 'cancel' }, { text: '继续加入' }];
      const title = `购物车中已有${asText(line?.goodNum)}件该商品`;
      // No line for this sku means that the lost attempt put nothing in, so no question is needed.
      // Otherwise only answer 1, the second button, goes on.
      const isWanted = !line || (await alerts.ask({ title, message: '是否继续加入？', buttons })) === 1;
      // Dropped after a cancel too: the member now knows what the cart holds, and the next try
      // adds without asking.
      await purchases.drop(addition);
      if (!isWanted) return false;
    }
    // Noted before the request goes out, since after a lost answer there would be nothing to tell
    // of it.
    await purchases.begin(addition, '');
    return true;
  }

  private async reload(): Promise<void> {
    const { choice, needs, input } = this;
    const asked = choice.skuId;
    // A cleared row leaves no sku to ask for; the last confirmed record stays on show.
    if (!asked) {
      needs.HUD.show('请选择规格');
      return;
    }
    this.isReloading = true;
    const outcome = await this.latest(askSku(needs, asked, input.place.address));
    // An answer overtaken by a newer question comes out empty. `isReloading` then stays on, for
    // the newer answer to turn off. After closing, the page already has its result, so a late
    // answer is ignored.
    if (!outcome || this.exit.isClosed) return;
    this.isReloading = false;
    if (isOk(outcome)) {
      this.confirmed = readSku(outcome.reply.data);
      this.confirmedSkuId = asked;
      // `specInfo` is the new record by now. A quantity above the new maximum is not lowered.
      choice.maximum = getMaxCount(this.specInfo);
    } else {
      // Back to the sku that the sheet still shows. If the very first question fails, the two are
      // equal and nothing is set back.
      if (choice.skuId !== this.confirmedSkuId) choice.setSku(this.confirmedSkuId);
      needs.HUD.show(messageOf(outcome));
    }
  }
}
