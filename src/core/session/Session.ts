import type { Emitter } from '../events/Emitter';
import type { RecordStore } from '../storage/RecordStore';
import type { StorageUtil } from '../storage/StorageUtil';
import { otherTabs } from '../../platform/otherTabs/otherTabs';
import { asFlag, asRecord, asText, type Id } from '../util/read';
import type { AppStore } from './AppStore';

/** What a login reply brings; each login path names the field its member id stands in. */
export type LoginRecord = {
  id: Id;
  token: string;
  coin?: Id;
  qlMid?: Id;
  parentId?: Id;
  nickName?: string;
  avatar?: string;
};

/** Kept on the device for the member alone, so they go with the member. */
const memberKeys = ['identification', 'NineShopGoods'];

type Needs = { appStore: AppStore; events: Emitter; records: RecordStore; storage: StorageUtil };

/** The ways into and out of a login; every screen that changes who is logged in goes through here. */
export class Session {
  private restored: Promise<void> | undefined;
  /** Counts who came and went on purpose. An expired login is no such change: its member may be logging in again. */
  private changes = 0;

  constructor(private readonly needs: Needs) {}

  /** The common end of every login. The screen then leaves in its own way. */
  finishLogin(login: LoginRecord): void {
    const { appStore, events } = this.needs;
    this.changes++;
    appStore.updateLoginStatus(true, login.id, login.token, login.coin, login.qlMid);
    if (login.parentId !== undefined) appStore.reSetParentId(login.parentId);
    if (login.nickName !== undefined || login.avatar !== undefined) {
      appStore.updateUserInfo(login.nickName, login.avatar);
    }
    events.emit('setLogin', { isLogin: true, appStore });
    const { id: userId, token, coin, qlMid } = login;
    this.write({ isLogin: true, userId, token, coin, qlMid });
  }

  /** The answer to a question who is logged in, or nothing when somebody has come or gone since it was asked. */
  async unlessChanged<T>(answer: Promise<T>): Promise<T | undefined> {
    const { changes } = this;
    const result = await answer;
    return changes === this.changes ? result : undefined;
  }

  logout(): void {
    this.changes++;
    this.end(this.needs.appStore);
  }

  /** A refused token ends the login that uses it, once; a late answer to a former login ends nothing. */
  expire(token: string | undefined): void {
    if (this.isCurrent(token)) this.end(null);
  }

  /** The same until the next start, for an answer that may only have refused its question. */
  suspend(token: string): void {
    if (this.isCurrent(token)) this.leave(null);
  }

  /** Applies the stored login, once per run: a second tab shell must not undo a login whose save still runs. */
  restore(): Promise<void> {
    this.restored ??= this.applyStored();
    return this.restored;
  }

  private async applyStored(): Promise<void> {
    const { appStore, events, records } = this.needs;
    otherTabs.onLogout((token) => this.isCurrent(token) && this.leave(null));
    const stored = asRecord(await records.load('loginState'));
    const userId = asText(stored.userId);
    const token = asText(stored.token);
    if (!appStore.isLogin) {
      if (asFlag(stored.isLogin) && userId && token) {
        appStore.updateLoginStatus(true, stored.userId as Id, token, stored.coin as Id, stored.qlMid as Id);
      } else {
        appStore.updateLoginStatus(false);
        this.forgetMemberData();
      }
    }
    events.emit('UserInfoLoaded');
  }

  /** The event carries the store only when the member left on purpose. */
  private leave(told: AppStore | null): void {
    const { appStore, events } = this.needs;
    appStore.updateLoginStatus(false);
    events.emit('setLogin', { isLogin: false, appStore: told });
  }

  private end(told: AppStore | null): void {
    const { token } = this.needs.appStore;
    this.leave(told);
    if (told) this.write({ isLogin: false }, null);
    else void this.forget(token);
    otherTabs.tellLogout(token);
  }

  /** An expired login goes from the device, unless another tab of the browser has stored a newer one. */
  private async forget(token: string): Promise<void> {
    const stored = asRecord(await this.needs.records.load('loginState'));
    const isNewer = asFlag(stored.isLogin) && asText(stored.token) !== token;
    if (!isNewer && !this.needs.appStore.isLogin) this.write({ isLogin: false }, null);
  }

  private isCurrent(token: string | undefined): boolean {
    const { isLogin, token: current } = this.needs.appStore;
    return isLogin && (token === undefined || token === current);
  }

  /** The former record goes first: on a full device it would outlive the new one, and log its member in again. */
  private write(record: object, lifetime?: null): void {
    const { records } = this.needs;
    records.remove('loginState').catch(() => undefined);
    records.save('loginState', record, lifetime).catch(() => undefined);
  }

  forgetMemberData(): void {
    for (const key of memberKeys) this.needs.storage.remove(key).catch(() => undefined);
  }
}

/** The login a reply carries, or nothing when the server left out who or with what token. */
export function loginFrom(record: unknown, idField: 'id' | 'mid'): LoginRecord | undefined {
  const fields = asRecord(record);
  const id = fields[idField] as Id | undefined;
  const token = asText(fields.token);
  if (!asText(id) || !token) return undefined;
  return {
    id: id as Id,
    token,
    coin: fields.integral as Id | undefined,
    qlMid: fields.ql_mid as Id | undefined,
  };
}
