/*
 * Drives the withdrawal of a member's commission. `start` loads the outline, `onWithdraw` checks
 * its balance and opens one of two dialogs through `asks`, and the confirmed dialog calls `send`,
 * whose answer decides `state` and so the page that is shown. A withdrawal whose answer was lost
 * makes the balance stale, and no dialog opens again until an outline has been read. Sending and
 * binding WeChat share one latch, so they can't overlap.
 */
import { BaseUrl } from '../../core/api/hosts';
import { AuthRequestUrl, ErrorImage, MemberBonusOutLine, WithdrawCashUrl } from '../../core/api/mainPaths';
import { WX_OPEN_APPID } from '../../core/env/editions';
import { isOk, messageOf, pathSegment } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asText, asTexts } from '../../core/util/read';
import { authorize, isWeChatInstalled } from '../../platform/wechat/wechat';
import { readOutline } from './outline';

type Needs = LoadNeeds & Pick<ScreenContext, 'alerts' | 'events' | 'navigator'>;

/**
 * The limit itself is enough: a balance of 99.99 is refused, 100 passes.
 */
const leastAmount = 100;
/** The code of a refusal. */
const weChatUnbound = 900;

/** The commission that goes to WeChat, all of it at once. */
export class BalanceModel {
  /** What became of the withdrawal; before it, the overview. */
  state: 'overview' | 'drawn' | 'unbound' | 'failed' = 'overview';
  /**
   * The dialog that is open, at most one; undefined when none is.
   */
  asks: 'identity' | 'amount' | undefined = undefined;
  image = '';
  tips: string[] = [];
  errorImageUrl = '';
  refusal = '';
  readonly outline: Loader<ReturnType<typeof readOutline>>;
  readonly sending = new Latch();
  /** The last withdrawal may have arrived: only a fresh balance tells. */
  private isStale = false;

  constructor(private readonly needs: Needs) {
    // `close`, `verify`, `retry` and `request` are handed over as bare functions, so they rely on
    // being bound to the instance here.
    makeModel(this);
    this.outline = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + MemberBonusOutLine),
      read: (reply) => {
        // Cleared only when an answer is read, so a load that fails leaves the balance stale.
        this.isStale = false;
        return readOutline(reply);
      },
      member: true,
      renews: true,
    });
    // The result of one member's withdrawal, or a dialog with that member's amount, must not stay
    // for the next member.
    onMemberChange(needs, () => {
      this.state = 'overview';
      this.asks = undefined;
    });
  }

  /**
   * The outline isn't awaited, so it and the picture load side by side. Without the picture its
   * address stays empty and the page of a refusal leaves it out.
   */
  async start(): Promise<void> {
    void this.outline.load();
    const outcome = await this.needs.api.get(BaseUrl + ErrorImage);
    if (isOk(outcome)) this.errorImageUrl = asText(asRecord(outcome.reply.data).image);
  }

  open(id: 'myCommission' | 'balanceList'): void {
    this.needs.navigator.push(id);
  }

  async onWithdraw(): Promise<void> {
    if (this.isStale) await this.outline.load();
    // Still stale means that the reload failed too; no dialog opens on an amount that may already
    // be withdrawn.
    if (this.isStale) return;
    const { balance, isVerified } = this.outline.value ?? {};
    if (asNumber(balance) < leastAmount) this.needs.HUD.show('佣金必须大于等于100,才能提现');
    else this.asks = isVerified ? 'amount' : 'identity';
  }

  close(): void {
    this.asks = undefined;
  }

  verify(): void {
    // Closed first, or the prompt would still be open when the member comes back from the other
    // page.
    this.close();
    this.needs.navigator.push('IdentificationPage');
  }

  async send(): Promise<void> {
    this.close();
    await this.sending.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, appStore, events } = this.needs;
    const body = { amount: this.outline.value?.balance, trade: 'bjapp', appId: WX_OPEN_APPID };
    const outcome = await api.post(BaseUrl + WithdrawCashUrl, body, { as: 'member' });
    const code = Number(outcome.reply?.code);
    // The login opens by itself, and leads back to the same overview.
    if (outcome.kind === 'expired') return;
    if (outcome.kind === 'none') {
      // Set before the load, because reading the new outline clears it; the other way round, a
      // fresh balance would count as stale.
      this.isStale = true;
      await this.outline.load();
    } else if (isOk(outcome)) {
      const { image, tips } = asRecord(outcome.reply.data);
      this.image = asText(image);
      this.tips = asTexts(tips);
      this.state = 'drawn';
      events.emit('setLogin', { isLogin: appStore.isLogin, appStore });
    } else if (code === weChatUnbound) this.state = 'unbound';
    else {
      this.state = 'failed';
      this.refusal = messageOf(outcome) || '提现失败';
    }
  }

  /** Back to figures that are right. */
  retry(): void {
    this.state = 'overview';
    void this.outline.load();
  }

  /** After it the member taps again to draw. */
  async bindWeChat(): Promise<void> {
    await this.sending.run(async () => {
      const { alerts, api, HUD } = this.needs;
      // Returning the alert's promise keeps the latch held until it settles, so the button can't
      // start a second attempt beneath it.
      if (!(await isWeChatInstalled())) return alerts.tell('没有安装微信', '请先安装微信客户端在进行登录');
      const code = await authorize('snsapi_userinfo', 'wechat_withdraw');
      if (!code) return alerts.tell('登录授权发生错误：', '微信没有授权，请重试');
      const path = `${AuthRequestUrl}${pathSegment(code)}/${WX_OPEN_APPID}`;
      const outcome = await api.get(BaseUrl + path, {}, { as: 'member' });
      if (isOk(outcome)) this.state = 'overview';
      else HUD.show(messageOf(outcome), 1.5);
    });
  }
}
