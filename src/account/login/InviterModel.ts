import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { GetRecodeInfo } from '../../core/api/mixedPaths';
import { BindMember } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText, type Id } from '../../core/util/read';
import { isPhoneAvailable } from '../../core/util/validation';

type Inviter = { nickName: string; headimgurl: string; parentId: Id };
type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** Finds the one who invited a new member, and binds the member to them. Who leaves without one is logged out. */
export class InviterModel {
  invitationCode = '';
  /** The one found, until the member has answered. */
  inviter: Inviter | undefined = undefined;
  private isWarned = false;
  readonly looking = new Latch();
  readonly binding = new Latch();

  constructor(
    private readonly needs: Needs,
    private readonly ql_mid: Id,
  ) {
    makeModel(this);
    needs.life.onBack(() => {
      this.goBack();
      return true;
    });
  }

  setInvitationCode(text: string): void {
    this.invitationCode = text;
  }

  async submit(): Promise<void> {
    const { length } = this.invitationCode;
    if (length !== 6 && length !== 11) this.needs.HUD.show('请输入正确邀请码!');
    else if (length === 11 && !isPhoneAvailable(this.invitationCode)) this.needs.HUD.show('请输入正确格式的手机号!');
    else await this.looking.run(this.find);
  }

  async confirm(): Promise<void> {
    await this.binding.run(this.bind);
  }

  cancel(): void {
    if (!this.binding.busy) this.inviter = undefined;
  }

  /** The first way back only tells what is missing; the next one leaves, and undoes the login. */
  goBack(): void {
    const { HUD, navigator, session } = this.needs;
    if (this.undoesLogin && !this.isWarned) {
      this.isWarned = true;
      return HUD.show('请填写邀请码或邀请人手机号！');
    }
    if (this.undoesLogin) session.logout();
    navigator.pop();
  }

  /** A link opens this page without a member's id, and without a login of its own to undo. */
  private get undoesLogin(): boolean {
    const { isLogin, parentId } = this.needs.appStore;
    return isLogin && Boolean(this.ql_mid) && Number(parentId) === 0;
  }

  private async find(): Promise<void> {
    const { api, HUD } = this.needs;
    const outcome = await api.get(LunvikShopBaseUrl + GetRecodeInfo, { param: this.invitationCode });
    const { nickName, headimgurl, ql_mid } = asRecord(isOk(outcome) ? outcome.reply.data : undefined);
    if (!asText(ql_mid)) {
      HUD.show(isOk(outcome) ? '没有找到该邀请人，请核对后重试' : messageOf(outcome));
      return;
    }
    this.inviter = { nickName: asText(nickName), headimgurl: asText(headimgurl), parentId: ql_mid as Id };
  }

  private async bind(): Promise<void> {
    if (!this.inviter) return;
    const { api, HUD } = this.needs;
    const outcome = await api.get(LunvikShopBaseUrl + BindMember, {
      ql_mid: this.ql_mid,
      parent_id: this.inviter.parentId,
    });
    if (!outcome.reply) return;
    if (isOk(outcome) && !outcome.reply.data) return;
    this.inviter = undefined;
    if (isOk(outcome)) this.leave();
    else HUD.show(messageOf(outcome));
  }

  /** Back to who asked for the login. The WeChat road, a screen shorter, ends as that login does. */
  private leave(): void {
    const { events, navigator } = this.needs;
    const routes = navigator.getCurrentRoutes();
    if (routes[routes.length - 2]?.id !== 'login') {
      navigator.popN(3);
    } else if (navigator.isTop()) {
      events.emit('switchNavBar_4');
      navigator.backToShell();
    }
  }
}
