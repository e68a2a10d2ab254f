import { isOk } from '../../core/request/reply';
import type { Latest } from '../../core/screen/ScreenLife';
import type { ScreenContext } from '../../core/screen/screenContext';
import { readUserInfo } from '../../core/session/userInfo';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText, type Json } from '../../core/util/read';

/** 0 undisclosed, 1 man, 2 woman; also the places on the wheel. */
export const genders = ['保密', '男', '女'] as const;

/** What the account screens show of a member. Figures stay as the server sent them. */
export type MemberRecord = {
  avatar: string;
  nickName: string;
  name: string;
  mobile: string;
  sex: number;
  address: string;
  levelText: string;
  holdsCard: boolean;
  balance: string;
  ico: string;
  coupon: string;
  advertisements: Advertisement[];
};

/** A jump record with its picture. */
export type Advertisement = Json & { url: string };

export function readMember(value: unknown): MemberRecord {
  const data = asRecord(value);
  const text = (field: string) => asText(data[field]);
  const advertisements = Array.isArray(data.adListNew) ? data.adListNew.map(asRecord) : [];
  return {
    avatar: text('avatar'),
    nickName: text('nickName'),
    name: text('name'),
    mobile: text('mobile'),
    sex: Math.max(genders.indexOf(text('sex') as '男'), 0),
    address: text('address'),
    levelText: text('levelText'),
    holdsCard: Number(data.isCard) > 0,
    balance: text('balance'),
    ico: text('ico'),
    coupon: text('coupon'),
    advertisements: advertisements.map((record) => ({ ...record, url: asText(record.url) })).filter(({ url }) => url),
  };
}

/** The logged-in member's own record. It shows nothing of a member who has gone. */
export class MemberInfoStore {
  isFetching = false;
  private last: { token: string; record: MemberRecord } | undefined = undefined;
  private readonly latest: Latest;

  constructor(private readonly needs: Pick<ScreenContext, 'api' | 'appStore' | 'life'>) {
    makeModel(this);
    this.latest = needs.life.latest();
  }

  get memberRecord(): MemberRecord | undefined {
    const { isLogin, token } = this.needs.appStore;
    return isLogin && this.last?.token === token ? this.last.record : undefined;
  }

  /** Gives the data of the reply when a new record has come. A failure leaves the last one. */
  async getMebmberInfo(): Promise<Json | undefined> {
    const { api, appStore } = this.needs;
    const { token } = appStore;
    this.isFetching = true;
    const answer = await this.latest(readUserInfo(api, appStore).then((outcome) => ({ outcome })));
    if (!answer) return undefined;
    this.isFetching = false;
    const { outcome } = answer;
    if (!outcome || !isOk(outcome)) return undefined;
    const data = asRecord(outcome.reply.data);
    this.last = { token, record: readMember(data) };
    return data;
  }
}
