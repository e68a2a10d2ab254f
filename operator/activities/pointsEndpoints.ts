import {
  IntegralShopBuy,
  IntegralShopConfirmOrder,
  IntegralShopGoodsDetail,
  IntegralShopList,
  IntegralShopOrderDetailUrl,
  IntegralShopOrderListUrl,
} from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import { description } from '../mall/description';
import type { Operator } from '../operator';
import { addressBook, defaultAddress } from '../orders/addresses';
import { moveCoins } from '../wallet/coins';
import { leftFor, needPointsGoods, pointsGoods, pointsOrder, type PointsGoods } from './pointsGoods';

const banner = `/pictures/banner/headphones-14.svg?size=710x240&text=${encodeURIComponent('攒币换好礼|全场包邮 兑完即止')}`;

const specOf = ({ sku }: PointsGoods) => sku.texts.join('，') || '标准款';

const item = (found: PointsGoods, available: number) => ({
  goodId: found.goods.id,
  goodName: found.goods.name,
  goodVipPrice: found.coins,
  goodVipPriceText: `${found.coins} Dovi币`,
  skuName: specOf(found),
  picList: [found.sku.picture, `/pictures/goods/${found.goods.picture}-side.svg`],
  available,
});

/** The points mall: goods for coins. */
export function pointsEndpoints(op: Operator): void {
  op.onSystem('GET', at.shop + IntegralShopList, (call, state) =>
    ok({
      data: {
        productList: call.page(pointsGoods(state), 10, Number(call.segments[0])).map(({ goods, sku, coins }) => ({
          goodId: goods.id,
          goodCover: sku.picture,
          goodName: goods.name,
          goodSubName: goods.info,
          goodVipPriceText: `${coins} Dovi币`,
        })),
        ad: [{ id: 1, url: banner }],
        shareTitle: 'Dovi币换好礼，全场包邮',
      },
    }),
  );

  op.onSystem('GET', at.shop + IntegralShopGoodsDetail, (call, state) => {
    const [id, memberId] = call.segments.map(Number);
    const found = needPointsGoods(state, id!);
    const member = state.members.byId(memberId ?? 0);
    return ok({
      data: {
        ...item(found, member?.coins ?? 0),
        detail: description(found.goods, call.origin),
        inventory: found.sku.stock,
        limit: leftFor(state, member?.id ?? 0, found.goods.id),
        shareTitle: `${found.coins} Dovi币就能换${found.goods.name}`,
      },
    });
  });

  op.onMember('POST', at.shop + IntegralShopConfirmOrder, (call, state) =>
    ok({
      data: {
        item: item(needPointsGoods(state, call.number('id')), call.member.coins),
        areaInfo: defaultAddress(state, call.member.id) ?? {},
      },
    }),
  );

  op.onMember('POST', at.shop + IntegralShopBuy, (call, state) => {
    const { member } = call;
    const found = needPointsGoods(state, call.number('id'));
    const { goods, sku, coins } = found;
    const number = call.number('num', 1);
    const address = addressBook(state, member.id).find(({ addressId }) => addressId === call.number('area_id'));
    if (!address) throw new Refusal('请选择收货地址');
    if (!Number.isInteger(number) || number < 1) throw new Refusal('请选择兑换数量');
    if (sku.stock < number) throw new Refusal('库存不足');
    if (leftFor(state, member.id, goods.id) < number) throw new Refusal('超出限购数量');
    moveCoins(state, member, -coins * number, `兑换 ${goods.name}`);
    sku.stock -= number;
    const order = state.orders.create(pointsOrder, {
      title: goods.name,
      amount: 0,
      memberId: member.id,
      paidAt: state.clock.now(),
      detail: { goodsId: goods.id, picture: sku.picture, spec: specOf(found), number, coins, address: { ...address } },
    });
    return ok({ msg: '兑换成功', data: { orderId: order.number } });
  });

  op.onMember('POST', at.shop + IntegralShopOrderListUrl, (call, state) =>
    ok({
      data: {
        item: call.page(state.orders.of(pointsOrder, call.member.id)).map(({ number, title, detail }) => ({
          orderid: number,
          goodsImg: detail.picture,
          goodsName: title,
          goodsNum: detail.number,
          goodsCoin: detail.coins * detail.number,
          stateName: '待发货',
        })),
      },
    }),
  );

  op.onMember('GET', `${at.shop + IntegralShopOrderDetailUrl}/`, (call, state) => {
    const { number, title, createdAt, detail } = state.orders.get(pointsOrder, call.segments[0] ?? '', call.member.id);
    return ok({
      data: {
        areaInfo: detail.address,
        item: {
          orderSn: number,
          createTime: state.clock.format(createdAt),
          goodName: title,
          integral: detail.coins,
          totalIntegral: detail.coins * detail.number,
          num: detail.number,
          skuName: detail.spec,
          picList: [detail.picture],
        },
      },
    });
  });
}
