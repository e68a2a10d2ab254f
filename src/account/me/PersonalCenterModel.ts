import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { PersonalCollect } from '../../core/api/shopPaths';
import type { JumpRecord } from '../../core/navigation/jumpTable';
import type { Destination } from '../../core/navigation/routeParams';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord, type MemberRecord } from '../../core/session/memberRecord';
import { makeModel } from '../../core/util/makeModel';
import { goodsTarget, readGoodsList, type GoodsListItem } from '../../mall/shared/goodsListItem';
import { isConnected } from '../../platform/network/network';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;
type Figure = 'balance' | 'ico' | 'coupon';

/** The member's own page. A visitor sees the same entries; each of them asks for a login. */
export class PersonalCenterModel {
  private readonly record: Loader<MemberRecord>;
  private readonly goods: Loader<GoodsListItem[]>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.record = memberRecord(needs);
    this.goods = new Loader(needs, {
      ask: (api) => {
        const body = { uid: needs.appStore.id || 0, vipLevel: 0 };
        return api.post(LunvikShopBaseUrl + PersonalCollect, body, { as: 'member', isQuiet: true });
      },
      read: ({ data }) => readGoodsList(data),
    });
  }

  start(): void {
    const { life } = this.needs;
    void this.goods.load();
    life.on('shareSuccess', () => void this.getData());
    life.on('setChargeSuccess', () => void this.getData());
    void this.record.load().then(this.tellRefusal);
  }

  get isLogin(): boolean {
    return this.needs.appStore.isLogin;
  }

  get isFetching(): boolean {
    return this.record.busy;
  }

  get recommended(): GoodsListItem[] {
    return this.goods.value ?? [];
  }

  get member(): MemberRecord | undefined {
    return this.record.value;
  }

  /** Known from the login on, though the record is late or refused. */
  get nickName(): string {
    return this.member?.nickName ?? this.needs.appStore.nickName;
  }

  get avatar(): string {
    return this.member?.avatar ?? this.needs.appStore.avatar;
  }

  /** As the server sent it: "0.00" stays. What is not known yet is not nothing. */
  figure(name: Figure): string {
    if (this.isLogin && !this.member) return '--';
    return this.member?.[name] || '0';
  }

  async getData(): Promise<void> {
    if (!(await isConnected())) return this.needs.HUD.show('请检查网络连接!');
    await this.record.load();
    this.tellRefusal();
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

  /** The page has no room of its own for the server's words. */
  private tellRefusal(): void {
    if (this.isLogin && this.record.state === 'failed') this.needs.HUD.show(this.record.refusal);
  }
}
