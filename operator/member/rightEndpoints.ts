import {
  ExplainCardDetailUrl,
  leaderRight,
  MemberLevelExplainUrl,
  MemberRightsUrl,
  NewRightsUrl,
  RightDetailsUrl,
  RightsUrl,
} from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import { levelName, levels } from '../people/levels';
import type { Operator } from '../operator';
import { stamps } from '../travel/members';
import { holdsExpertCard } from './cards';
import { eliteRights, expertRights, levelRights } from './rights';
import { annualCards, isProfileComplete, travelCardOf } from './travelCards';

const more = '/web/about';

const long = (icon: string, ...text: string[]) => `/pictures/memberRight/${icon}.svg?text=${text.join('|')}`;

/** Long pictures by the number of the right. */
const pages: Record<string, string> = {
  1: long('tickets', '合作年卡', '一张卡 全年畅游', '全国 120 家景区不限次入园', '入园免排队 直接刷卡', '会员免费领取一张'),
  2: long(
    'hotel',
    '酒店特权',
    '会员入住 每晚都划算',
    '精选酒店享会员专属底价',
    '部分酒店可享延迟退房',
    '订单随时查询 售后有保障',
  ),
  3: long('headset', '专属管家', '一对一服务 有问必答', '选品 下单 售后全程协助', '每日 9:00-21:00 在线', '会员问题优先处理'),
  4: long('ticket-percent', '会员优惠券', '每月领券 下单立减', '每月 1 日自动到账', '商城 酒店 线路都能用', '可与会员价叠加'),
  5: long('cake', '生日礼', '生日当月 专属好礼', '生日当月双倍Dovi币', '蛋糕券一张', '完善资料后自动发放'),
  6: long('shield-check', '出行保障', '每次出行 都有保险', '线路订单赠送意外险', '最高保额 30 万元', '完善资料后自动生效'),
};

const cardNotes: Record<string, object> = {
  1: {
    header: '精英卡说明',
    title: 'Galdra精英卡，购物出行都省一点',
    intro: [
      '一张卡，全年享商城会员价、酒店 9 折起和会员免费游。开通后立即生效，有效期一年。',
      '开卡赠送600Dovi币，永久有效，可以在商城和线路下单时抵扣。',
      '邀请朋友开通，朋友购物时您也会得到返佣，佣金满 100 元即可提现。',
    ],
    text: [
      '1. 会员价以下单时页面显示为准，部分商品不参加。',
      '2. 精英卡只限本人使用，不能转让。',
      '3. 免费游线路每年一次，节假日出发需补差价。',
    ],
  },
  2: {
    header: '达人卡说明',
    title: 'Mirel达人卡，带着大家去旅行',
    intro: ['达人卡包含精英卡的全部权益，并可发布线路、带队出行。'],
    text: ['1. 开通后请提交身份材料，审核需要 3 个工作日。'],
  },
};

export function rightEndpoints(op: Operator): void {
  op.on('GET', at.main + RightsUrl, () => ok({ list: eliteRights, url: more }));
  op.on('GET', at.main + MemberRightsUrl, () => ok({ list: levelRights, url: more }));
  op.on('GET', at.main + NewRightsUrl, () => ok({ elite: eliteRights, aman: expertRights }));

  op.onMember('GET', at.main + MemberLevelExplainUrl, ({ member }, state) =>
    ok({
      data: {
        level: { name: levelName(member.rank), available: state.get(stamps).get(member.id) ?? 0 },
        levelList: levels.slice(1).map((level, index) => ({ ...level, icon: `/pictures/memberLevel/${index + 1}.svg` })),
        explain: [
          { name: '什么是zav', text: 'zav是会员的旅行印章，每次出行归来盖一个，可以用来兑换会员免费游线路。' },
          { name: '怎样升级', text: '购物、订酒店和参加线路都会累积成长，达到下一级后自动升级，印章不清零。' },
        ],
      },
    }),
  );

  /** The path names the member: ".../member/right/token". */
  op.on('GET', at.main + RightDetailsUrl, (call, state) => {
    const [memberId = '', id = '', token = ''] = call.segments;
    const member = state.members.byId(memberId);
    const known = member?.token === token ? member : undefined;
    if (!pages[id]) throw new Refusal('该权益已下线');
    const card = travelCardOf(state, known);
    return ok({
      data: {
        image: pages[id],
        image2: '/pictures/tour/mountain-card.svg?size=750x230&text=合作年卡|会员免费领一张',
        image3: pages[id],
        price: '¥299 开通精英卡',
        buyElite: known?.rank ? 1 : 0,
        flag: card.give > 0 ? 1 : 0,
        infoFlag: known && isProfileComplete(known) ? 1 : 0,
        card: { cardName: annualCards[0]!.title, cardNumber: card.number, cardPwd: card.pwd },
      },
    });
  });

  op.on('GET', `${at.main}${ExplainCardDetailUrl}/`, (call) => {
    const data = cardNotes[call.segments[0] ?? ''];
    if (!data) throw new Refusal('暂无该卡说明');
    return ok({ data });
  });

  for (const path of [leaderRight, `${leaderRight}/`]) {
    op.on('GET', at.main + path, (call, state) => {
      const [id = '', token = ''] = call.segments;
      const member = state.members.byId(id);
      const holds = holdsExpertCard(state, member?.token === token ? member : undefined);
      const icons = {
        'badge-percent': '会员价',
        plane: '带队出行',
        coins: '分享佣金',
        'book-open': '专属培训',
        headset: '达人客服',
      };
      return ok({
        data: {
          main: 'Mirel达人卡',
          header: {
            bgImage: '/pictures/tour/mountain-expert.svg?size=750x422',
            icon: '/pictures/right/crown.svg',
            title: 'Mirel达人',
            slogan: '带着大家去旅行',
          },
          list: Object.entries(icons).map(([icon, text]) => ({ icon: `/pictures/right/${icon}.svg`, text })),
          isBuy: holds ? 1 : 0,
          priceText: '¥399 立即开通',
        },
      });
    });
  }
}
