import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Member } from '../people/member';
import { demo } from '../people/seeds';

/** Annual cards of travel partners; a member may take one of them. */
export const annualCards = [
  {
    type: 2,
    title: '合作年卡',
    desc: '全国 120 家景区一年内不限次入园',
    subDesc: '含迪野乐园、云栖竹海、长岛海洋馆',
    intro: '一张年卡畅游全国合作景区。入园时出示卡号和本人身份证，免排队直接刷卡。',
    end: '自激活之日起 365 天内有效',
  },
  {
    type: 3,
    title: '合作滑雪年卡',
    desc: '北方 16 家雪场平日免费滑',
    subDesc: '雪具租赁 8 折',
    intro: '雪季期间每个工作日可免费滑雪一次，含雪场门票和缆车。',
    end: '当年 11 月至次年 3 月',
  },
  {
    type: 4,
    title: '合作温泉年卡',
    desc: '江浙沪 28 家温泉一年 12 次',
    subDesc: '每次可带一名儿童',
    intro: '每月可免费体验一次温泉，需提前一天预约。',
    end: '自激活之日起 365 天内有效',
  },
];

/** The partner issues a card a day after it was claimed. */
const issuing = 86_400_000;

interface Claim {
  type: number;
  at: number;
}

const claims = slice((state) => new Map<number, Claim>([[demo.inviter.id, { type: 2, at: state.clock.moment(-60).getTime() }]]));

export function claimTravelCard(state: State, member: Member, type: number): void {
  if (!annualCards.some((card) => card.type === type)) throw new Refusal('该年卡暂未开放');
  if (!member.rank) throw new Refusal('开通会员卡后才能领取');
  if (state.get(claims).has(member.id)) throw new Refusal('您已经领取过了');
  state.get(claims).set(member.id, { type, at: state.clock.now() });
}

/** 0 not claimed, 1 issued, 2 waiting for the partner. */
export function travelCardOf(state: State, member: Member | undefined) {
  const claim = member && state.get(claims).get(member.id);
  if (!claim) return { give: 0, number: '', pwd: '' };
  if (claim.at + issuing > state.clock.now()) return { give: 2, number: '', pwd: '' };
  return {
    give: 1,
    number: `TC${member.id}${claim.type}${claim.at % 10_000}`,
    pwd: String((member.id * 7919) % 1_000_000).padStart(6, '0'),
  };
}

/** Whether the partner has all that it needs to issue a card; members fill it in on their profile page. */
export const isProfileComplete = ({ sex, address }: Member) => !!(sex && address);

/** The partner's other card, which comes by itself to members with a complete profile. */
export function partnerCardStatus(state: State, member: Member) {
  const { give, number, pwd } = travelCardOf(state, member);
  if (!member.rank) return { hasCard: 2, msg: '加入会员后即可领取合作旅行卡' };
  if (!isProfileComplete(member)) return { hasCard: 3, msg: '完善性别和所在地区后，合作方才能为您制卡' };
  if (give === 1) return { hasCard: 1, cardNumber: number, cardPassword: pwd, url: '/web/travelCard' };
  return { hasCard: 4, msg: give === 2 ? '卡片正在制作，发放后会在这里显示' : '本期旅行卡将于下月初发放，请耐心等待' };
}
