import { ShopBaseUrl } from '../../core/api/hosts';
import { ShopCartDelete, ShopCartList, ShopCartUpdate } from '../../core/api/shopPaths';
import type { AlertButton } from '../../core/overlay/Alerts';
import { isOk, messageOf, refusalOf, type Outcome } from '../../core/request/reply';
import { KeyedLatch } from '../../core/screen/KeyedLatch';
import { Latch } from '../../core/screen/Latch';
import { retryCutOff } from '../../core/screen/retryCutOff';
import type { Latest } from '../../core/screen/ScreenLife';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { loginFirst } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { readCart, type CartItem } from './cartItem';
import { cartTotal } from './cartTotal';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;
type Params = { hideBack: boolean; refreshData?: () => void };

/** The cart lives on the server. Each change is a request, and the lines here follow the answers. */
export class CartModel {
  lines: CartItem[] = [];
  /** The bar below deletes; otherwise it settles. */
  isEditing = false;
  isRequesting = false;
  /** Why there are no lines, unless the cart is empty. */
  refusal: string | undefined = undefined;
  readonly changing = new Latch();
  private readonly asking = new Latch();
  /** Lines whose deletion is under way. */
  readonly deleting = new KeyedLatch<Id>();
  readonly hideBack: boolean;
  /** A page opened from here may buy lines or add some. */
  private isAway = false;
  private loads = 0;
  /** The fewest lines that an answer to the running deletions has told: they come in any order. */
  private linesLeft = Infinity;
  /** The marks of a member whose login may only have run out. */
  private left: { member: Id; marks: readonly Id[] } = { member: '', marks: [] };
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.hideBack = params.hideBack;
    this.latest = needs.life.latest();
  }

  get areAllMarked(): boolean {
    return this.lines.length > 0 && this.lines.every((line) => line.isChecked);
  }

  private get marked(): CartItem[] {
    return this.lines.filter((line) => line.isChecked);
  }

  get totalPrice(): string {
    return cartTotal(this.lines);
  }

  get isCutOff(): boolean {
    return this.refusal === '' && !this.isRequesting;
  }

  start(): void {
    const { life } = this.needs;
    onMemberChange(this.needs, this.changeMember);
    if (this.hideBack) life.on('refreshShopCart', this.begin);
    life.onReturn(this.lookAgain);
    life.onForeground(() => void (life.inFront() && this.load()));
    retryCutOff(life, this);
    void this.load();
  }

  /** The cart anew, without any mark. */
  begin(): Promise<void> {
    return this.load(false);
  }

  /** From the page that stands in for the lines. */
  retry(): void {
    if (this.needs.requireLogin({ toast: false })) void this.load();
  }

  async load(keepsMarks = true): Promise<void> {
    this.loads++;
    this.isRequesting = true;
    const outcome = await this.latest(this.post(ShopCartList, {}, true));
    if (!outcome) return;
    this.isRequesting = false;
    if (!isOk(outcome)) {
      this.refusal = outcome.kind === 'expired' ? loginFirst : refusalOf(outcome);
      return;
    }
    this.refusal = undefined;
    const marks = [...this.marked.map(({ cartId }) => cartId), ...this.takeMarks()];
    const marked = new Set(keepsMarks ? marks : []);
    this.lines = readCart(outcome.reply.data).map((line) => ({ ...line, isChecked: marked.has(line.cartId) }));
  }

  toggle({ cartId, isChecked }: CartItem): void {
    this.changeLine(cartId, { isChecked: !isChecked });
  }

  toggleAll(): void {
    const isChecked = !this.areAllMarked;
    this.lines = this.lines.map((line) => ({ ...line, isChecked }));
  }

  switchMode(): void {
    this.isEditing = !this.isEditing;
  }

  add({ cartId }: CartItem): Promise<void> {
    return this.changeNumber(cartId, 1);
  }

  async reduce({ cartId, number }: CartItem): Promise<void> {
    if (number > 1) await this.changeNumber(cartId, -1);
  }

  /** Deletes one line, or those that are marked when the question is answered. */
  async remove(line?: CartItem): Promise<void> {
    let isSure = false;
    await this.asking.run(async () => {
      const buttons: AlertButton[] = [{ text: '取消', style: 'cancel' }, { text: '确定' }];
      isSure = (await this.needs.alerts.ask({ title: '确定将该宝贝删除吗？', buttons })) === 1;
    });
    const isMeant = (one: CartItem) => (line ? one.cartId === line.cartId : one.isChecked);
    if (isSure) await Promise.all(this.lines.filter(isMeant).map(this.removeLine));
  }

  settle(): void {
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

  openGoods({ goodsId, skuId }: CartItem): void {
    this.isAway = true;
    this.needs.navigator.push('NewGoodsDetail', { id: goodsId, skuId: skuId });
  }

  private lookAgain(): void {
    if (this.isAway) void this.load();
    this.isAway = false;
  }

  private changeLine(cartId: Id, change: Partial<CartItem>): void {
    this.lines = this.lines.map((line) => (line.cartId === cartId ? { ...line, ...change } : line));
  }

  private takeMarks(): readonly Id[] {
    const { member, marks } = this.left;
    this.left = { member: '', marks: [] };
    return String(member) === String(this.needs.appStore.id) ? marks : [];
  }

  private changeMember(former: Id): void {
    if (former !== '') this.left = { member: former, marks: this.marked.map(({ cartId }) => cartId) };
    this.lines = [];
    this.needs.appStore.shopCarNum = 0;
    void this.load();
  }

  private changeNumber(cartId: Id, step: 1 | -1): Promise<void> {
    return this.changing.run(async () => {
      const { loads } = this;
      const outcome = await this.post(ShopCartUpdate, { cartId, type: step > 0 ? 0 : 1 });
      const isCounted = isOk(outcome, 'status');
      if (outcome.reply && !isCounted) this.needs.HUD.show(messageOf(outcome));
      // A refused line may be gone. A lost answer, or a list that was read meanwhile, leaves open whether the piece is counted.
      if (!isCounted || this.isRequesting || loads !== this.loads) return this.load();
      const line = this.lines.find((one) => one.cartId === cartId);
      if (line) this.changeLine(cartId, { number: line.number + step, isChecked: true });
    });
  }

  private removeLine({ cartId }: CartItem): Promise<void> {
    const { appStore } = this.needs;
    const member = appStore.id;
    if (this.deleting.isIdle) this.linesLeft = Infinity;
    return this.deleting.run(cartId, async () => {
      const outcome = await this.post(ShopCartDelete, { cartId });
      if (appStore.id !== member) return;
      if (isOk(outcome, 'status')) {
        this.lines = this.lines.filter((line) => line.cartId !== cartId);
        const { result } = outcome.reply;
        this.linesLeft = Math.min(this.linesLeft, Array.isArray(result) ? result.length : this.lines.length);
        appStore.shopCarNum = this.linesLeft;
        this.params.refreshData?.();
      } else if (outcome.reply) this.needs.HUD.show(messageOf(outcome));
      if (!isOk(outcome, 'status') || this.isRequesting) await this.load();
    });
  }

  private post(path: string, body: object = {}, isQuiet = false): Promise<Outcome> {
    const { api, appStore } = this.needs;
    return api.post(ShopBaseUrl + path, { ...body, uid: appStore.id }, { as: 'member', isQuiet });
  }
}
