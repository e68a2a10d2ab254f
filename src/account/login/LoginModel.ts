/*
 * Offers the two ways to log in and closes the page when a login is done. The WeChat way trades an
 * authorisation code for the server's answer and hands it to signIn; the outcome leads to binding
 * a phone, to naming an inviter or back to the tabs. A phone login happens on a page above, and
 * the reaction in the constructor removes this one afterwards.
 */
import { reaction } from 'mobx';

import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloWxGetAuth } from '../../core/api/shopPaths';
import { WX_OPEN_APPID } from '../../core/env/editions';
import { pathSegment, type Outcome } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asText, type Json } from '../../core/util/read';
import { authorize, isWeChatInstalled } from '../../platform/wechat/wechat';
import { CodeLoginMode } from './CodeLoginModel';
import { readMapId } from './mapId';
import { askForInviter, lacksInviter, signIn } from './signIn';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** The landing of every login: by WeChat, where it is installed, or by phone. */
export class LoginModel {
  isInstalled = false;
  /**
   * While this is busy the reaction below holds still, so it cannot pop the page before enter has
   * chosen where to go.
   */
  readonly weChat = new Latch();
  /** From WeChat's answer to the server's. */
  isRequesting = false;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    needs.life.on('closeLogin', () => needs.navigator.pop());
    // Who went back during a slow answer is logged in all the same, and has nothing left to do here.
    needs.life.onEnd(
      reaction(
        () => needs.appStore.isLogin && needs.navigator.isTop() && !this.weChat.busy,
        (isDone) => isDone && needs.navigator.pop(),
      ),
    );
  }

  async start(): Promise<void> {
    this.isInstalled = await isWeChatInstalled();
  }

  logInByPhone(): void {
    this.needs.navigator.push('codeLogin', { type: CodeLoginMode.code, mapId: 0 });
  }

  async logInByWeChat(): Promise<void> {
    await this.weChat.run(async () => {
      const { alerts, api } = this.needs;
      // Asked afresh, because isInstalled holds the answer from start, which may be out of date.
      if (!(await isWeChatInstalled())) {
        await alerts.tell('没有安装微信', '请先安装微信客户端在进行登录');
        return;
      }
      const code = await authorize('snsapi_userinfo', 'wechat_sdk_demo');
      if (!code) {
        await alerts.tell('登录授权发生错误：', '授权失败');
        return;
      }
      // Set after the authorisation, so the loading view covers the wait for the server and not
      // the time spent in WeChat.
      this.isRequesting = true;
      const address = `${LunvikShopBaseUrl}${QuiloWxGetAuth}${pathSegment(code)}/${WX_OPEN_APPID}`;
      const answer = api.get(address).finally(() => {
        this.isRequesting = false;
      });
      // The answer is passed on as a pending promise, so that signIn can notice a session that
      // changes while it is under way.
      await this.enter(answer);
    });
  }

  private async enter(answer: Promise<Outcome>): Promise<void> {
    const { events, HUD, navigator } = this.needs;
    // A status of 0 means the WeChat account has no phone yet. The fallback of -1 keeps a missing
    // status from passing for 0. Returning true makes signIn stop without a login or a message.
    const detour = ({ status, mapId, openId }: Json) => {
      const lacksPhone = asNumber(status, -1) === 0;
      if (lacksPhone)
        navigator.push('codeLogin', { type: CodeLoginMode.bindPhone, mapId: readMapId(mapId), openId: asText(openId) });
      return lacksPhone;
    };
    const login = await signIn(this.needs, answer, { kind: 'weChat', say: HUD.show, detour });
    // Undefined covers a refusal, a detour and a session changed meanwhile; signIn has by then
    // said what there was to say.
    if (!login) return;
    if (lacksInviter(login)) {
      askForInviter(navigator, login);
    } else if (navigator.isTop()) {
      // Reached while this page is still on top; who has gone elsewhere is logged in but not
      // moved.
      events.emit('switchNavBar_4');
      navigator.backToShell();
    }
  }
}
