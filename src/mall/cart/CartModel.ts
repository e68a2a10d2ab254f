import { ShopBaseUrl } from '../../core/api/hosts';
import { ShopCartDelete, ShopCartList, ShopCartUpdate } from '../../core/api/shopPaths';
import type { AlertButton } from '../../core/overlay/Alerts';
import { isOk, messageOf, refusalOf, type Outcome } from '../../core/request/reply';
import { KeyedLatch } from '../../core/screen/KeyedLatch';
import type { Latest } from '../../core/screen/ScreenLife';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { readCart, type CartItem } from './cartItem';
import { computePrice } from './computePrice';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator'>;
type Params = { hideBack: boolean; refreshData?: () => void };

/** The cart lives on the server. Each change is a request, and the lines here follow the answers. */
export class CartModel {
  dataList: CartItem[] = [];
  /** The bar below settles; otherwise it deletes. */
  isShowBalance = true;
  isRequesting = false;
  /** Why there are no lines, unless the cart is empty. */
  refusal: string | undefined = undefined;
  isChangeNumber = false;
  isDelModeShow = false;
  /** Lines whose deletion is under way. */
  readonly deleting = new KeyedLatch<Id>();
  readonly hideBack: boolean;
  /** A page opened from here may buy lines or add some. */
  private isAway = false;
  private loads = 0;
  /** The fewest lines that an answer to the running deletions has told: they come in any order. */
  private linesLeft = Infinity;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.hideBack = params.hideBack;
    this.latest = needs.life.latest();
  }

  get isSelectedAll(): boolean {
    return this.dataList.length > 0 && this.dataList.every((line) => line.isChecked);
  }

  private get marked(): CartItem[] {
    return this.dataList.filter((line) => line.isChecked);
  }

  get totalPrice(): string {
    return computePrice(this.dataList);
  }

  start(): void {
    const { life } = this.needs;
    onMemberChange(this.needs, this.changeMember);
    if (this.hideBack) life.on('refreshShopCart', this.goodsListData);
    life.onReturn(this.lookAgain);
    void this.goodsListData();
  }

  /** The cart anew, without any mark. */
  goodsListData(): Promise<void> {
    return this.read(false);
  }

  private async read(keepsMarks = true): Promise<void> {
    this.loads++;
    this.isRequesting = true;
    const outcome = await this.latest(this.post(ShopCartList));
    if (!outcome) return;
    this.isRequesting = false;
    // A visitor has an empty cart.
    this.refusal = isOk(outcome) || outcome.kind === 'expired' ? undefined : refusalOf(outcome);
    if (!isOk(outcome)) return;
    const marked = new Set(keepsMarks ? this.marked.map(({ cartId }) => cartId) : []);
    this.dataList = readCart(outcome.reply.data).map((line) => ({ ...line, isChecked: marked.has(line.cartId) }));
  }

  onItemCheckBoxTap({ cartId, isChecked }: CartItem): void {
    this.changeLine(cartId, { isChecked: !isChecked });
  }

  onSelectedAllTap(): void {
    const isChecked = !this.isSelectedAll;
    this.dataList = this.dataList.map((line) => ({ ...line, isChecked }));
  }

  onChangeBalanceStatusTap(): void {
    this.isShowBalance = !this.isShowBalance;
  }

  onAddTap({ cartId }: CartItem): Promise<void> {
    return this.changeNumber(cartId, 1);
  }

  async onReduceTap({ cartId, goodNum }: CartItem): Promise<void> {
    if (goodNum > 1) await this.changeNumber(cartId, -1);
  }

  /** Deletes one line, or those that are marked when the question is answered. */
  async onDelateTap(line?: CartItem): Promise<void> {
    if (this.isDelModeShow) return;
    this.isDelModeShow = true;
    const buttons: AlertButton[] = [{ text: '取消', style: 'cancel' }, { text: '确定' }];
    const answer = await this.needs.alerts.ask({ title: '确定将该宝贝删除吗？', buttons });
    this.isDelModeShow = false;
    if (answer !== 1) return;
    const isMeant = (one: CartItem) => (line ? one.cartId === line.cartId : one.isChecked);
    await Promise.all(this.dataList.filter(isMeant).map(this.onDelateNetItemTap));
  }

  shopPay(): void {
    const cartId = this.marked.map((line) => line.cartId).join(',');
    if (!cartId) return this.needs.HUD.show('请选择要支付的商品');
    this.isAway = true;
    this.needs.navigator.push('settleAccounts', { cartId, type: 2 });
  }

  goHome(): void {
    const { events, navigator } = this.needs;
    events.emit('switchNavBar_0');
    if (!this.hideBack) navigator.backToShell();
  }

  onJump({ goodId, goodsSkuId }: CartItem): void {
    this.isAway = true;
    this.needs.navigator.push('NewGoodsDetail', { id: goodId, skuId: goodsSkuId });
  }

  private lookAgain(): void {
    if (this.isAway) void this.read();
    this.isAway = false;
  }

  private changeLine(cartId: Id, change: Partial<CartItem>): void {
    this.dataList = this.dataList.map((line) => (line.cartId === cartId ? { ...line, ...change } : line));
  }

  private changeMember(): void {
    this.dataList = [];
    this.needs.appStore.shopCarNum = 0;
    void this.goodsListData();
  }

  private async changeNumber(cartId: Id, step: 1 | -1): Promise<void> {
    if (this.isChangeNumber) return;
    this.isChangeNumber = true;
    const { loads } = this;
    const outcome = await this.post(ShopCartUpdate, { cartId, type: step > 0 ? 0 : 1 });
    this.isChangeNumber = false;
    if (outcome.reply && !isOk(outcome, 'status')) {
      this.needs.HUD.show(messageOf(outcome));
      return;
    }
    // A lost answer, or a list that was read meanwhile, leaves open whether the piece is counted.
    if (!outcome.reply || this.isRequesting || loads !== this.loads) return this.read();
    const line = this.dataList.find((one) => one.cartId === cartId);
    if (line) this.changeLine(cartId, { goodNum: line.goodNum + step, isChecked: true });
  }

  private onDelateNetItemTap({ cartId }: CartItem): Promise<void> {
    const { appStore } = this.needs;
    const member = appStore.id;
    if (this.deleting.isIdle) this.linesLeft = Infinity;
    return this.deleting.run(cartId, async () => {
      const outcome = await this.post(ShopCartDelete, { cartId });
      if (appStore.id !== member) return;
      if (isOk(outcome, 'status')) {
        this.dataList = this.dataList.filter((line) => line.cartId !== cartId);
        const { result } = outcome.reply;
        this.linesLeft = Math.min(this.linesLeft, Array.isArray(result) ? result.length : this.dataList.length);
        appStore.shopCarNum = this.linesLeft;
        this.params.refreshData?.();
      } else if (outcome.reply) this.needs.HUD.show(messageOf(outcome));
      if (!outcome.reply || this.isRequesting) await this.read();
    });
  }

  private post(path: string, body: object = {}): Promise<Outcome> {
    const { api, appStore } = this.needs;
    return api.post(ShopBaseUrl + path, { ...body, uid: appStore.id }, { as: 'member' });
  }
}
