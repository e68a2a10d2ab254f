import { BaseUrl } from '../../core/api/hosts';
import { RightDetailsUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asText, type Json } from '../../core/util/read';
import type { RightAction } from '../shared/RightPage';

/** The rights that offer something of their own; the others are only shown. */
export const travelCardRight = 1;
const hotels = 2;
const shownOnly = 3;
const coupons = 4;
const needsProfile = [5, 6];

function readRight(reply: Json) {
  const data = asRecord(reply.data);
  const card = asRecord(data.card);
  return {
    image: asText(data.image),
    banner: asText(data.image2),
    lowerImage: asText(data.image3),
    price: asText(data.price),
    mustBuy: asNumber(data.buyElite) === 0,
    isClaimed: asNumber(data.flag) !== 0,
    hasProfile: asNumber(data.infoFlag) !== 0,
    card: { name: asText(card.cardName), number: asText(card.cardNumber), password: asText(card.cardPwd) },
  };
}

export type SingleRight = ReturnType<typeof readRight>;

/** One right of the members, and the one thing that it offers. */
export class SingleRightModel {
  readonly right: Loader<SingleRight>;

  constructor(
    private readonly needs: LoadNeeds & Pick<ScreenContext, 'navigator'>,
    readonly id: number,
    readonly title: string,
  ) {
    makeModel(this);
    const { appStore } = needs;
    this.right = new Loader(needs, {
      ask: (api) => {
        const who = [appStore.isLogin ? appStore.id : 0, id, appStore.token].filter((part) => part !== '');
        return api.get(BaseUrl + RightDetailsUrl + who.map(pathSegment).join('/'), {}, { as: 'system' });
      },
      // Without a record there is nothing to show, whatever the code says.
      accept: ({ reply }) => Object.keys(asRecord(reply?.data)).length > 0,
      read: readRight,
      member: 'orVisitor',
    });
  }

  start(): void {
    this.needs.life.on('newMemberDetails', this.load);
    this.load();
  }

  load(): void {
    void this.right.load();
  }

  actionOf({ mustBuy, price, isClaimed, hasProfile }: SingleRight): RightAction | undefined {
    const { navigator } = this.needs;
    const openCards = () => navigator.push('rudOvuVadNew');
    if (mustBuy) return { title: price, onPress: this.buy };
    if (this.id === travelCardRight) return isClaimed ? { title: '已领取' } : { title: '领取年卡', onPress: openCards };
    if (this.id === shownOnly) return undefined;
    if (this.id === coupons) return { title: '查看优惠券', onPress: () => navigator.push('cardVoucher') };
    if (needsProfile.includes(this.id)) {
      return hasProfile ? { title: '已完善' } : { title: '完善资料', onPress: () => navigator.push('memberInfo') };
    }
    if (this.id !== hotels) return { title: '领取年卡', onPress: openCards };
    return { title: '立即预定', onPress: () => navigator.push('newHotel') };
  }

  private buy(): void {
    const { navigator, requireLogin } = this.needs;
    if (requireLogin({ toast: false })) navigator.push('buyCard', { cardType: 1 }, 'bottom');
  }
}
