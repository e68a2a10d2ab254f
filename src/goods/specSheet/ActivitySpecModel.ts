/*
 * Keeps the state of the activity sku sheet and carries out its one button. `act` is the way in:
 * it stops at an incomplete choice, sends a bargain to the mall first, and passes the other
 * actions through the login check to `settle`, which opens the fitting checkout. Both ways leave
 * through `SheetExit`, which closes the sheet before the next page opens. The `bargaining` latch
 * keeps the sheet in place while the mall is being asked.
 */
import { ShopBaseUrl } from '../../core/api/hosts';
import { CreateBargainInfoURL } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText } from '../../core/util/read';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import type { SpecRow } from '../shared/goodsRecord';
import { SheetExit } from './SheetExit';
import { SpecChoice } from './SpecChoice';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;

/** How a goods is had: at its usual price, in a group, in a flash sale, by a bargain, at half price, as a gift package. */
export type SaleAction = 'alone' | 'group' | 'flash' | 'bargain' | 'half' | 'gift';

export type ActivitySpecInput = {
  action: SaleAction;
  goodsId: string;
  skuId: string;
  activityId?: string;
  /** Of a group: whether it is started, or joined by its `foundId`. */
  isTeamLeader?: boolean;
  foundId?: string;
  price: string;
  priceName: string;
  /** What the price is compared with. */
  was: string;
  wasName: string;
  rows: readonly SpecRow[];
  images: readonly string[];
  maxCount: number;
  address?: DeliveryAddress;
  channelId: number;
  onClose: () => void;
};

/**
 * Actions without an entry get the plain buy title in the constructor.
 */
const titles: Partial<Record<SaleAction, string>> = { group: '发起拼团', bargain: '邀请好友\n帮我砍价' };

/** The sku sheet of activity goods. Its page says what things cost; only the sku and the quantity are chosen. */
export class ActivitySpecModel {
  readonly choice: SpecChoice;
  readonly bargaining = new Latch();
  readonly title: string;
  private readonly exit: SheetExit;

  constructor(
    private readonly needs: Needs,
    readonly input: ActivitySpecInput,
  ) {
    // Methods are handed on bare, as in `leave(this.settle)` here and `model.act` in the view, so
    // they must keep their `this`.
    makeModel(this);
    this.title = titles[input.action] ?? '立即购买';
    this.choice = new SpecChoice({ rows: input.rows, skuId: input.skuId, maximum: input.maxCount });
    this.exit = new SheetExit(needs.life, input.onClose);
  }

  close(): void {
    if (!this.bargaining.busy) this.exit.close();
  }

  act(): void {
    // The choice is checked before the login: a visitor with an open spec row is told of the row
    // first.
    if (!this.choice.isComplete) this.needs.HUD.show('请选择规格');
    else if (this.input.action === 'bargain') void this.bargaining.run(this.startBargain);
    else if (this.needs.requireLogin({ toast: '请登录' })) this.exit.leave(this.settle);
  }

  private settle(): void {
    const { navigator } = this.needs;
    const { action, goodsId, activityId, channelId, address, isTeamLeader, foundId } = this.input;
    const order = { skuId: this.choice.skuId, productNum: this.choice.number, address, type: 1 };
    switch (action) {
      case 'group':
        navigator.push('PartnerSettleAccounts', {
          ...order,
          goodId: goodsId,
          channelId,
          isTeamLeader,
          teamId: activityId,
          foundId,
        });
        return;
      case 'flash':
      case 'half':
        // This page takes `goodsId` where the other two take `goodId`. Flash and half price differ
        // only in `shopType`.
        navigator.push('FlashSaleSettleAccount', { ...order, goodsId, activityId, shopType: action === 'flash' ? 4 : 7 });
        return;
      default:
        // Serves 'alone' and 'gift'. A bargain never gets here, as `act` sends it to
        // `startBargain`.
        navigator.push('settleAccounts', { ...order, goodId: goodsId, channelId, shopType: action === 'gift' ? 8 : 1 });
    }
  }

  /**
   * Runs inside the latch, so a second press while the mall is being asked starts no second
   * bargain.
   */
  private async startBargain(): Promise<void> {
    const { api, appStore, HUD, navigator } = this.needs;
    const { activityId, address } = this.input;
    const bargain = { bargain_id: activityId, uid: appStore.id, sku_id: this.choice.skuId, channel: 4 };
    const outcome = await api.post(ShopBaseUrl + CreateBargainInfoURL, bargain, { as: 'member' });
    // No answer came: the sheet stays open, and the member can press again.
    if (outcome.kind === 'none') return;
    this.exit.leave(() => {
      HUD.show(messageOf(outcome));
      // A refusal, or an answer without `found_id`, gives an empty id; then the message is all
      // that follows.
      const id = isOk(outcome) ? asText(asRecord(outcome.reply.data).found_id) : '';
      if (id) navigator.push('BargainDetailPage', { id, address });
    });
  }
}
