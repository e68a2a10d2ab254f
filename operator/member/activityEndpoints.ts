/*
 * Serves the daily sign-in, the free goods of the month and the free travel page. The handlers
 * mainly shape replies, while the sign-in and gift modules decide and change the state they are
 * handed. A claimed gift comes back as an order, which the list and detail addresses then show to
 * its member. Travel offers are joined with the tour list at each request.
 */
import {
  LineMallShare,
  MarketLine2,
  memberGoodsOrderDetailUrl,
  memberGoodsOrderListUrl,
  SignInfoUrl,
  SignRankUrl,
  SignUrl,
} from '../../src/core/api/mainPaths';
import { SignShareImageUrl } from '../../src/core/api/mainRootPaths';
import { ClickFreeGoods, GetFreeInfoUrl } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { tours } from '../travel/Tours';
import { claimFreeGoods, findGift, giftRecord, giftRow, giftsOf, mayClaim } from './gifts';
import { ranking, signIn, signInRecord } from './signIns';

/** `level` is the place of the destination in the tour host's list for members. */
const offers = [
  { scene: 'lake', name: '白银会员', level: 4, trip: '乌镇水乡 2 日' },
  { scene: 'snow', name: '黄金会员', level: 2, trip: '长白山滑雪 5 日' },
];

/**
 * Text for the page and nothing more: whether a member can claim is decided by `mayClaim`, so a
 * change of the rules has to be made in both places.
 */
const rules = [
  { title: '谁可以领', info: '已开通会员卡的会员，每个自然月可领取一次。' },
  { title: '领什么', info: '每月一份会员好物，款式随机，领完为止。' },
  { title: '怎样收货', info: '寄往您的默认收货地址，运费由平台承担。' },
];

/**
 * The two free goods addresses and the travel page are registered with `on` and don't use
 * `call.member`; the first two take the member from `uid` in the request.
 */
export function activityEndpoints(op: Operator): void {
  op.onMember('POST', at.main + SignInfoUrl, ({ member }, state) => ok({ data: signInRecord(state, member) }));
  op.onMember('POST', at.main + SignUrl, ({ member }, state) => ok({ score: signIn(state, member) }));
  op.onMember('POST', at.main + SignRankUrl, ({ member }, state) => ok({ data: ranking(state, member) }));
  op.onMember('GET', at.mainRoot + SignShareImageUrl, () =>
    ok({ img: '/pictures/banner/sign.svg?text=和我一起挖矿|每天签到领Dovi币&size=558x897' }),
  );

  op.on('POST', at.shop + GetFreeInfoUrl, (call, state) => {
    // An unknown `uid` is not refused here. The page still gets its rules and texts, with `isVip`
    // and `state` both 0.
    const member = state.members.byId(call.text('uid'));
    return ok({
      data: {
        isVip: member?.rank ? 1 : 0,
        state: member && mayClaim(state, member.id) ? 1 : 0,
        activityId: 96,
        title: '当月白拿',
        rule: rules,
        remind: '每月最后一天 24:00 截止，逾期不补。',
        time: `本期时间：${state.clock.day().slice(0, 7)}`,
      },
    });
  });

  op.on('POST', at.shop + ClickFreeGoods, (call, state) => {
    // A refusal is thrown, so the message of success is reached only when the claim returns
    // normally.
    claimFreeGoods(state, call.number('uid'));
    return ok({ msg: '领取成功，礼包将寄往您的默认地址' });
  });

  // The page is cut before the rows are built, so only the orders on it are turned into records.
  op.onMember('POST', at.main + memberGoodsOrderListUrl, (call, state) =>
    ok({ list: call.page(giftsOf(state, call.member.id)).map((order) => giftRow(order, state)) }),
  );

  op.onMember('POST', at.main + memberGoodsOrderDetailUrl, (call, state) => {
    const data = giftRecord(findGift(state, call.text('orderNo'), call.member.id), state);
    // The tracking number decides the hint: while it is empty the pack counts as not sent, and the
    // member is not yet asked to confirm.
    return ok({ data, remind: data.logisticeNum ? '收到礼包后，请点击确认收货' : '礼包正在打包，发出后可查看单号' });
  });

  op.on('GET', at.main + MarketLine2, (_call, state) => {
    const { list } = state.get(tours);
    return ok({
      data: {
        header: '/pictures/freeTravel/header.svg',
        list: offers.map(({ scene, name, level, trip }) => {
          // The page needs the tour's id, which is found by the exact trip name. If a trip is
          // renamed in the tour list but not in `offers`, the whole page is refused, not just this
          // one row.
          const tour = list.find((one) => one.trip.name === trip);
          if (!tour) throw new Refusal('线路已下架');
          return { image: `/pictures/freeTravel/${scene}.svg`, height: 320, id: tour.id, name, level };
        }),
        tips: [
          '1. 每次出行需用印章兑换，印章数量以线路页为准。',
          '2. 免费游只含线路团费，单房差和签证费自理。',
          '3. 节假日出发需补差价。',
        ],
      },
    });
  });

  op.onMember('GET', at.main + LineMallShare, (call) => {
    // `origin` makes the registration link absolute, as it is opened from outside the app. The
    // nickname is the last of the parts between bars on the poster and is encoded with them.
    const { member, origin } = call;
    return ok({
      data: {
        posterUrl: `/pictures/tourPoster/lake-free.svg?text=${encodeURIComponent(`会员免费游|等级越高，走得越远|0|${member.nickName}`)}`,
        wxUrl: {
          imgUrl: '/pictures/freeTravel/header.svg',
          title: '会员免费游，等级越高走得越远',
          directUrl: `${origin}/web/register`,
          pages: '/page/tour/pages/freeTravel/freeTravel',
        },
      },
    });
  });
}
