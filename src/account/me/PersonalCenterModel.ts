import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { PersonalCollect } from '../../core/api/shopPaths';
import type { JumpRecord } from '../../core/navigation/jumpTable';
import type { Destination } from '../../core/navigation/routeParams';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asText } from '../../core/util/read';
import { goodsTarget, readGoodsList, type GoodsListItem } from '../../mall/shared/goodsListItem';
import { isConnected } from '../../platform/network/network';
import { MemberInfoStore, type MemberRecord } from '../profile/MemberInfoStore';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;
type Figure = 'balance' | 'ico' | 'coupon';

/** The member's own page. A visitor sees the same entries; each of them asks for a login. */
export class PersonalCenterModel {
  collectList: GoodsListItem[] = [];
  private readonly store: MemberInfoStore;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.store = new MemberInfoStore(needs);
  }

  start(): void {
    const { life } = this.needs;
    void this.getCollect();
    life.on('setLogin', ({ isLogin }) => void (isLogin && this.getData()));
    life.on('shareSuccess', () => void this.getData());
    life.on('setChargeSuccess', () => void this.getData());
    if (this.isLogin) void this.getData();
  }

  get isLogin(): boolean {
    return this.needs.appStore.isLogin;
  }

  get isFetching(): boolean {
    return this.store.isFetching;
  }

  get member(): MemberRecord | undefined {
    return this.store.memberRecord;
  }

  /** As the server sent it: "0.00" stays. */
  figure(name: Figure): string {
    return this.member?.[name] || '0';
  }

  async getData(): Promise<void> {
    const { appStore, HUD } = this.needs;
    if (!(await isConnected())) return HUD.show('请检查网络连接!');
    if (!appStore.isLogin) return;
    const data = await this.store.getMebmberInfo();
    if (!data) return;
    appStore.updateLoginStatus(true, appStore.id, appStore.token, asText(data.ico), asText(data.ql_mid));
    appStore.updateUserInfo(asText(data.nickName), asText(data.avatar));
  }

  open({ id, params }: Destination): void {
    const { navigator, requireLogin } = this.needs;
    // The type of a destination has checked the two against each other.
    if (requireLogin({ delay: 500 })) navigator.push(id, params as never);
  }

  logIn(): void {
    this.needs.requireLogin({ toast: false, delay: 500 });
  }

  /** Goods are for everybody. */
  openGoods(goods: GoodsListItem): void {
    this.needs.navigator.push('NewGoodsDetail', goodsTarget(goods));
  }

  follow(advertisement: JumpRecord): void {
    this.needs.navigator.open(advertisement);
  }

  private async getCollect(): Promise<void> {
    const { api, appStore } = this.needs;
    const body = { uid: appStore.id || 0, vipLevel: 0 };
    const outcome = await api.post(LunvikShopBaseUrl + PersonalCollect, body, { as: 'member' });
    if (isOk(outcome)) this.collectList = readGoodsList(outcome.reply.data);
  }
}
