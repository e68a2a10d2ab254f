/*
 * Lists the orders that still wait for a comment and accepts comments on them. Both endpoints are
 * signed by the app, so the member comes from `uid` or `mid` in the call and not from
 * `call.member`. The `commented` flag ties them together: accepting a comment sets it, and
 * `mayComment` then keeps the order off the list.
 */
import { AddCommentUrl, GetCanCommentOrderListUrl } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { addComment } from '../mall/comments';
import type { Operator } from '../operator';
import type { Order } from '../pay/orders';
import { phaseOf, type MallOrder } from './mallOrder';
import { findOrder, ordersOf } from './seeds';

/** Once an order, when its goods have come. */
export const mayComment = (order: Order<MallOrder>, state: State) =>
  phaseOf(order, state) === 'completed' && !order.detail.commented;

export function commentEndpoints(op: Operator): void {
  op.onSystem('POST', at.shop + GetCanCommentOrderListUrl, (call, state) => {
    const waiting = ordersOf(state, call.number('uid')).filter((order) => mayComment(order, state));
    return ok({
      data: call.page(waiting).map(({ number, detail }) => {
        // An order gives one row, shown by its first line. Its number goes out as `recordId`, and
        // the other endpoint finds the order by `record_id`.
        const { picture, name, goodsId, skuId } = detail.lines[0]!;
        return { goodsImg: picture, goodsName: name, recordId: number, goodsId, skuId };
      }),
    });
  });

  op.onSystem('POST', at.shop + AddCommentUrl, (call, state) => {
    const order = findOrder(state, call.text('record_id'), call.number('mid'));
    const line = order.detail.lines.find(({ goodsId }) => goodsId === call.number('product_id'));
    const member = state.members.byId(order.memberId);
    if (!line || !member) throw new Refusal('商品不存在');
    if (!mayComment(order, state)) throw new Refusal(order.detail.commented ? '您已评价过该商品' : '确认收货后才能评价');
    if (!call.text('comment')) throw new Refusal('请输入评价内容');
    // Set only after all checks, so a refused comment can be sent again. It closes the whole
    // order, even when other lines have no comment.
    order.detail.commented = true;
    const isHidden = call.number('is_anonymous') === 1;
    addComment(state, line.goodsId, {
      litpic: isHidden ? '/pictures/avatar/0.svg' : member.avatar,
      nickname: isHidden ? '匿名用户' : member.nickName,
      goods_score: call.number('goods_score', 5),
      comment: call.text('comment'),
      imgs: call.text('imgs').split(',').filter(Boolean),
      goods_spec: line.spec,
    });
    return ok({ msg: '评价成功' });
  });
}
