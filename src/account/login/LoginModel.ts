import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloWxGetAuth } from '../../core/api/shopPaths';
import { WX_OPEN_APPID } from '../../core/env/editions';
import { isOk, pathSegment, type Outcome } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asText } from '../../core/util/read';
import { authorize, isWeChatInstalled } from '../../platform/wechat/wechat';
import { readMapId } from './mapId';
import { askForInviter, lacksInviter, signIn } from './signIn';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'events' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** The landing of every login: by WeChat, where it is installed, or by phone. */
export class LoginModel {
  isInstalled = false;
  isShowAgreement = false;
  readonly weChat = new Latch();
  /** From WeChat's answer to the server's. */
  isRequesting = false;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    needs.life.on('closeLogin', () => needs.navigator.pop());
  }

  async start(): Promise<void> {
    this.isInstalled = await isWeChatInstalled();
  }

  showAgreement(): void {
    this.isShowAgreement = true;
  }

  hideAgreement(): void {
    this.isShowAgreement = false;
  }

  logInByPhone(): void {
    this.needs.navigator.push('codeLogin', { type: 0, mapId: 0 });
  }

  async logInByWeChat(): Promise<void> {
    await this.weChat.run(async () => {
      const { alerts, api } = this.needs;
      if (!(await isWeChatInstalled())) {
        await alerts.tell('没有安装微信', '请先安装微信客户端在进行登录');
        return;
      }
      const code = await authorize('snsapi_userinfo', 'wechat_sdk_demo');
      if (!code) {
        await alerts.tell('登录授权发生错误：', '授权失败');
        return;
      }
      this.isRequesting = true;
      const address = `${LunvikShopBaseUrl}${QuiloWxGetAuth}${pathSegment(code)}/${WX_OPEN_APPID}`;
      const outcome = await api.get(address);
      this.isRequesting = false;
      this.enter(outcome);
    });
  }

  private enter(outcome: Outcome): void {
    const { events, HUD, navigator } = this.needs;
    if (isOk(outcome) && asNumber(outcome.reply.status, -1) === 0) {
      const { mapId, openId } = outcome.reply;
      navigator.push('codeLogin', { type: 2, mapId: readMapId(mapId), openId: asText(openId) });
      return;
    }
    const login = signIn(this.needs, outcome, { kind: 'weChat', say: HUD.show });
    if (!login) return;
    if (lacksInviter(login)) {
      askForInviter(navigator, login);
    } else if (navigator.isTop()) {
      events.emit('switchNavBar_4');
      navigator.backToShell();
    }
  }
}
