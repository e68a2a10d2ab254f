import { onLineBack } from '../../platform/network/onLineBack';
import { BaseUrl, LunvikShopBaseUrl } from '../api/hosts';
import { getMixedMessageNum } from '../api/mainPaths';
import { QuiloUserInfo } from '../api/shopPaths';
import type { Place } from '../events/appEvents';
import type { Emitter } from '../events/Emitter';
import type { Api } from '../request/api';
import { isOk } from '../request/reply';
import type { StorageUtil } from '../storage/StorageUtil';
import { makeModel } from '../util/makeModel';
import { asId, asNumber, asRecord, asText, type Id, type Json } from '../util/read';

/** Who is using the app. Screens redraw when a field that they read changes. */
export class AppStore {
  isLogin = false;
  id: Id = '';
  ql_mid: Id = '';
  token = '';
  coin: Id | undefined = '';
  location: Place = {};
  nickName = '';
  avatar = '';
  /** The level of the paid card; 0 without one. */
  memberState = 0;
  reCode: Id = 0;
  shopCarNum = 0;
  stewardMessageNum = 0;
  netErrorVisible = false;
  isLoaded = false;
  parentId: Id = 0;
  /** Outlives a logout: who logs in next may be the same member again. */
  private lastMember: Id = '';
  private stopWaiting: () => void = () => undefined;
  /** The member's record got lost, on a line that may never have been gone. */
  private isRecordLost = false;

  constructor(
    private readonly needs: {
      api: Api;
      events: Emitter;
      storage: StorageUtil;
      onMemberChange: () => void;
      onOtherMember: () => void;
    },
  ) {
    makeModel(this);
  }

  /** Has a paid card. Who is merely logged in has none yet. */
  get isMember(): boolean {
    return this.memberState > 0;
  }

  updateLoginStatus(isLogin: boolean, id: Id = '', token = '', coin?: Id, qlMid?: Id): void {
    const changed = !this.isLoaded || isLogin !== this.isLogin;
    const formerId = this.id;
    if (isLogin) {
      if (String(this.lastMember) !== String(id)) {
        this.forgetMember();
        if (this.lastMember !== '') this.needs.onOtherMember();
      }
      this.lastMember = id;
    }
    this.isLoaded = true;
    this.isLogin = isLogin;
    this.id = id;
    this.token = token;
    this.coin = coin;
    if (qlMid) this.ql_mid = qlMid;
    if (!isLogin) {
      this.stewardMessageNum = 0;
      this.memberState = 0;
      this.reCode = 0;
    }
    if (formerId !== '' && String(formerId) !== String(id)) this.needs.onMemberChange();

    if (changed) {
      this.needs.events.emit('DEVICE_EVENT_USER_LOGIN_CHANGE', isLogin);
      this.needs.events.emit(isLogin ? 'DEVICE_EVENT_USER_LOGINED' : 'DEVICE_EVENT_USER_LOGOUT');
    }
    if (isLogin) void this.refreshData();
  }

  /** Another member's login brings only part of these; the rest must not stay the former member's. */
  private forgetMember(): void {
    this.ql_mid = '';
    this.nickName = '';
    this.avatar = '';
    this.parentId = 0;
    this.memberState = 0;
    this.reCode = 0;
    this.stewardMessageNum = 0;
    this.shopCarNum = 0;
  }

  /** Some answer has come: another try is worth it, but only one, as one server may be gone and the others not. */
  catchUp(): void {
    if (this.isRecordLost && this.isLogin) void this.refreshData(true);
  }

  async refreshData(isRetry = false): Promise<void> {
    const { id, token } = this;
    this.isRecordLost = false;
    const outcome = await this.needs.api.get(LunvikShopBaseUrl + QuiloUserInfo, {}, { as: 'member' });
    this.stopWaiting();
    // Until then a card holder passes for somebody without a card.
    const retry = () => void (this.isLogin && this.refreshData());
    if (outcome.kind === 'none') {
      this.stopWaiting = onLineBack(retry);
      this.isRecordLost = !isRetry;
    }
    // After a logout or another login it belongs to nobody any more.
    if (!isOk(outcome) || id !== this.id || token !== this.token) return;
    const { rank } = asRecord(outcome.reply.data);
    this.noteRecord(outcome.reply);
    const missing = rank === undefined || rank === null || rank === '';
    await this.noteMember(!missing && asNumber(rank) < 1);
  }

  /** Whoever reads the member's record hands it on, so that the whole app speaks of the same coins and card. */
  noteRecord(reply: Json): void {
    const { rank, ico, ql_mid: qlMid, nickName, avatar } = asRecord(reply.data);
    this.reCode = asId(reply.reCode) || 0;
    this.memberState = asNumber(rank);
    if (ico !== undefined) this.coin = asId(ico);
    if (qlMid) this.ql_mid = asId(qlMid);
    this.updateUserInfo(asText(nickName), asText(avatar));
  }

  /** The device remembers its last member, so that a newcomer without a card is greeted once. */
  private async noteMember(withoutCard: boolean): Promise<void> {
    const { storage, events } = this.needs;
    const id = asText(this.id);
    const known = await storage.getString('ids').catch(() => undefined);
    if (withoutCard && known === id) return;
    const saved = await storage.saveString('ids', id).catch(() => false);
    if (withoutCard && saved && asText(this.id) === id) events.emit('DEVICE_EVENT_USER_FIRST_LOGIN');
  }

  async getUnreadMessage(): Promise<void> {
    const { token } = this;
    const outcome = await this.needs.api.get(BaseUrl + getMixedMessageNum, {}, { as: 'member' });
    if (isOk(outcome) && token === this.token) this.stewardMessageNum = asNumber(outcome.reply.num);
  }

  reSetParentId(id: Id): void {
    this.parentId = id;
  }

  undataLocation(location: Place): void {
    this.location = location;
  }

  updateUserInfo(nickName = '', avatar = ''): void {
    if (nickName) this.nickName = nickName;
    this.avatar = avatar;
  }
}
