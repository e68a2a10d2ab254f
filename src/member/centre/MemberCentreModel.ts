/*
 * Loads the content of the membership page and decides where each right or gift pack leads. start
 * loads once, listens for the event that asks for a reload, and measures the position that the oil
 * page later receives. A tap on a right runs through an ordered chain of tests, and the free goods
 * ask the server first.
 */
import { LunvikShopBaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { GetFreeInfoUrl, VipApiForVesk } from '../../core/api/shopPaths';
import { isOk } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord } from '../../core/util/read';
import { measurePlace } from '../../platform/location/location';
import {
  freeGoodsList,
  MemberRightType,
  readMemberCentre,
  type MemberCenterData,
  type MemberGiftPack,
  type MemberRight,
} from './memberCentre';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;

const pageName = '会员卡';

/** What membership gives, and the ways to it. */
export class MemberCentreModel {
  readonly content: Loader<MemberCenterData>;
  readonly claiming = new Latch();
  /**
   * Stays at 0, 0 until a place is measured, and also when none is found; the oil page is then
   * opened with those zeros.
   */
  private position = { lng: 0, lat: 0 };

  constructor(
    private readonly needs: Needs,
    /** As a tab the page has nowhere to go back to. */
    readonly hideBack = false,
  ) {
    makeModel(this);
    const { appStore } = needs;
    this.content = new Loader(needs, {
      // The uid is worked out on each request, so a load after login sends the member's id where a
      // visitor's load sent 0.
      ask: (api) => api.post(LunvikShopBaseUrl + VipApiForVesk, { uid: appStore.isLogin ? appStore.id : 0 }),
      member: 'orVisitor',
      renews: true,
      // This endpoint says yes with a number of its own.
      accept: ({ reply }) => asNumber(reply?.code) === 1000,
      read: readMemberCentre,
    });
  }

  start(): void {
    const { life } = this.needs;
    life.on('shareMemberCard', this.load);
    life.visit(pageName);
    this.load();
    // Not awaited, so a slow measurement does not hold up the content.
    void measurePlace().then((place) => {
      if (place) this.position = { lng: place.longitude, lat: place.latitude };
    });
  }

  load(): void {
    void this.content.load();
  }

  /** The order of the tests counts: some rights open whatever else their record says. */
  openRight(right: MemberRight): void {
    const { navigator, requireLogin } = this.needs;
    const { id, type, title } = right;
    // Oil and free travel come before the isClick test, so they open even when isClick is false.
    if (right.isOil) {
      if (requireLogin({ scene: 'right' })) navigator.push('gasStationPage', this.position);
    } else if (type === MemberRightType.freeTravel) {
      navigator.open({ redirectType: 11 });
    } else if (!right.isClick) {
      return;
    } else if (type === MemberRightType.goodsList && id === freeGoodsList) {
      // The free list has the goodsList type too, so its test must come before the general one
      // below, which would open the page without login or claim check. The latch's busy state
      // shows the loading view meanwhile.
      if (requireLogin({ toast: false, scene: 'right' })) void this.claiming.run(() => this.openFreeGoods(title));
    } else if (type === MemberRightType.goodsList) {
      navigator.push('RageGoodsPage', { id, goodTypeName: title });
    } else if (type === MemberRightType.pointsMall) {
      navigator.push('integralMall');
    } else if (requireLogin({ toast: false })) {
      const { image: imageUrl, text, bgColor: color, height, width } = right;
      navigator.push('memberCardDetails', { type, imageUrl, text, color, height, width }, 'bottom');
    }
  }

  openPack({ goodId, productSkuId }: MemberGiftPack): void {
    this.needs.navigator.push('CardGoodsDetail', { id: goodId, skuId: productSkuId });
  }

  /** The server knows who may still claim this month. */
  private async openFreeGoods(title: string): Promise<void> {
    const { api, appStore, HUD, life, navigator } = this.needs;
    const outcome = await api.post(ShopBaseUrl + GetFreeInfoUrl, { uid: appStore.id }, { as: 'system' });
    // The member may have moved on while the request ran; a page or message would then appear over
    // another screen.
    if (!isOk(outcome) || !life.inFront()) return;
    const data = asRecord(outcome.reply.data);
    // NaN stands for an unreadable value and fails every test below, so nothing happens then. With
    // isVip 1 and state 0 the used-up message shows; with isVip 0 the member message comes first,
    // whatever the state.
    const isVip = asNumber(data.isVip, NaN);
    const state = asNumber(data.state, NaN);
    if (isVip > 0 && state > 0) navigator.push('RageGoodsPage', { id: freeGoodsList, goodTypeName: title });
    else if (isVip === 0) HUD.show('您还不是会员');
    else if (state === 0) HUD.show('您当月领取资格已近用完！');
  }
}
