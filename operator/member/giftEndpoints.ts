import { memberGoodsOrderDetailUrl, memberGoodsOrderListUrl } from '../../src/core/api/mainPaths';
import { ClickFreeGoods, GetFreeInfoUrl } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { claimFreeGoods, mayClaim, parcelRecord, parcelRow, parcelsOf } from './gifts';

const rules = [
  { title: '谁可以领', info: '已开通会员卡的会员，每个自然月可领取一次。' },
  { title: '领什么', info: '每月一份会员好物，款式随机，领完为止。' },
  { title: '怎样收货', info: '寄往您的默认收货地址，运费由平台承担。' },
];

export function giftEndpoints(op: Operator): void {
  op.on('POST', at.shop + GetFreeInfoUrl, (call, state) => {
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
    claimFreeGoods(state, call.number('uid'));
    return ok({ msg: '领取成功，礼包将寄往您的默认地址' });
  });

  op.onMember('POST', at.main + memberGoodsOrderListUrl, (call, state) =>
    ok({ list: call.page(parcelsOf(state, call.member.id)).map((order) => parcelRow(order, state)) }),
  );

  op.onMember('POST', at.main + memberGoodsOrderDetailUrl, (call, state) => {
    const data = parcelRecord(state, call.text('orderNo'), call.member.id);
    return ok({ data, remind: data.logisticeNum ? '收到礼包后，请点击确认收货' : '礼包正在打包，发出后可查看单号' });
  });
}
