import {
  CreatePartnerShopOrderUrl,
  OrderTeamInfo,
  PartnerShopBalance,
  TeamDetailList,
  TeamGroupList,
} from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { activityPrice, type Activity } from '../mall/activities';
import { goodsRecord } from '../mall/goodsRecord';
import { groupRow, groupSize, openGroups, type Group } from '../mall/groups';
import { firstSku } from '../mall/rows';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { quote } from '../orders/checkout';
import { findOrder, ordersOf } from '../orders/seeds';
import { groupPreview } from './preview';
import { needActivity, placeSaleOrder, saleItem } from './saleOrder';
import { findGroup, joinWhenPaid, needOpenGroup, secondsLeft, teamState, TeamState } from './teams';

const team = (group?: Group) =>
  (group?.people ?? []).map(({ avatar }, index) => ({ headpic: avatar, type: index === 0 ? 1 : 0 }));

/** The terms of a group, for the sku that it was begun with. */
function terms(activity: Activity, group: Group | undefined, skuId: number) {
  const { goods } = activity;
  const sku = goods.skus.find(({ id }) => id === skuId) ?? firstSku(goods);
  return {
    goods_id: goods.id,
    sku_id: sku.id,
    goods_name: goods.name,
    goods_img: sku.picture,
    team_price: activityPrice(activity, sku),
    origin_price: sku.listPrice,
    needer: groupSize(activity),
    joins: group?.people.length ?? 0,
    team_id: activity.id,
    found_id: group?.id,
  };
}

/** `type` 1 begins a group, 2 joins the one of `found_id`. */
function purchase(call: Call<Member>, state: State) {
  const activity = needActivity(state, call.number('team_id'));
  const joined = call.number('type') === 2 ? needOpenGroup(state, activity, call.number('found_id'), call.member.id) : undefined;
  return { activity, joined, item: saleItem(state, activity, call.number('sku_id'), call.number('goods_num', 1)) };
}

export function teamEndpoints(op: Operator): void {
  op.onMember('POST', at.shop + PartnerShopBalance, (call, state) => {
    const { item, joined } = purchase(call, state);
    const preview = groupPreview(state, quote(state, call.member.id, [item], call.text('area_id')));
    return ok({ data: { ...preview, team: [...team(joined), { headpic: call.member.avatar }] } });
  });

  op.onMember('POST', at.shop + CreatePartnerShopOrderUrl, (call, state) => {
    const { activity, item, joined } = purchase(call, state);
    const order = placeSaleOrder(state, call.member.id, activity, item, call.text('area_id'), 2);
    joinWhenPaid(state, activity, order, joined?.id ?? 0);
    return ok({ data: { order_sn: order.number } });
  });

  op.onSystem('GET', at.shop + TeamGroupList, (call, state) => {
    const activity = needActivity(state, call.number('id'));
    return ok({ data: openGroups(state, activity, call.number('uid')).map((group) => groupRow(group, activity, state)) });
  });

  op.onSystem('GET', at.shop + TeamDetailList, (call, state) => {
    const group = findGroup(state, call.number('id'));
    if (!group) throw new Refusal('该团不存在');
    const activity = needActivity(state, group.activityId);
    return ok({
      data: { goodsInfo: goodsRecord(activity.goods, call, state), productInfo: terms(activity, group, 0), team: team(group) },
    });
  });

  op.onMember('POST', at.shop + OrderTeamInfo, (call, state) => {
    const { detail, paid } = findOrder(state, call.text('ordersn'), call.member.id);
    const activity = needActivity(state, detail.sale?.activityId ?? 0);
    const group = paid ? findGroup(state, detail.sale?.foundId ?? 0) : undefined;
    const status = teamState(state, group);
    return ok({
      data: {
        productInfo: terms(activity, group, detail.lines[0]!.skuId),
        team: team(group),
        teamStatus: status,
        countDown: status === TeamState.running ? secondsLeft(state, group!.until) : 0,
        share: `我正在拼「${activity.goods.name}」，快来和我一起拼单吧`,
      },
    });
  });

  op.onMember('POST', `${at.shop}hd/MyAssemble`, (call, state) => {
    const wanted = call.number('type');
    const rows = ordersOf(state, call.member.id)
      .filter(({ detail }) => detail.type === 2)
      .map((order) => {
        const { sale, lines } = order.detail;
        const activity = needActivity(state, sale!.activityId!);
        const group = findGroup(state, sale?.foundId ?? 0);
        return {
          ordersn: order.number,
          type: group?.people[0]?.id === call.member.id || !sale?.foundId ? 1 : 2,
          status: order.closed ? TeamState.failed : order.paid ? teamState(state, group) : TeamState.none,
          goodImg: lines[0]!.picture,
          goodsName: lines[0]!.name,
          needer: groupSize(activity),
          teamPrice: lines[0]!.price.toFixed(2),
        };
      })
      .filter(({ status }) => wanted === 0 || status === wanted || (wanted === TeamState.running && status === TeamState.none));
    return ok({ list: call.page(rows) });
  });
}
