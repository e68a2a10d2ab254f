import { ActivityListURL, AssembleInfoURL, AssembleList, BargainList, FlashSaleListURL } from '../../src/core/api/shopPaths';
import { saleFreight } from '../activities/flashEndpoints';
import { seconds } from '../kernel/clock';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { activitiesOf, activityPrice, findActivity, type Activity } from './activities';
import { flashSlots } from './flash';
import { goodsRecord } from './goodsRecord';
import { groupRow, groupSize, openGroups } from './groups';
import { firstSku, goodRow } from './rows';

const banner = (thing: string, text: string, size: string, jump: object) => ({
  url: `/pictures/banner/${thing}.svg?size=${size}&text=${encodeURIComponent(text)}`,
  ...jump,
});

/** A goods at its activity's price. */
const saleRow = (activity: Activity) => ({
  ...goodRow(activity.goods),
  activityId: activity.id,
  goodsStock: activity.left,
  goodVipPrice: activityPrice(activity, firstSku(activity.goods)),
});

export function activityListEndpoints(op: Operator): void {
  op.onSystem('POST', at.shop + FlashSaleListURL, (call, state) => {
    const phase = call.number('type') === 0 ? 0 : 1;
    const slot = flashSlots(state.clock).find((one) => one.phase === phase)!;
    const goods = activitiesOf(state, 'flash').filter(({ start }) => Number(start) === Number(slot.start));
    return ok({
      data: call.page(goods).map((activity) => ({ ...saleRow(activity), flashTime: seconds(slot.start) })),
      startTime: seconds(slot.start),
      endTime: seconds(slot.end),
      nowTime: seconds(state.clock.now()),
      share: { title: '限时秒杀，手慢无！', img: '/pictures/banner/watch-flash.svg?size=500x400&text=限时秒杀' },
    });
  });

  for (const [path, kind] of [
    [AssembleList, 'group'],
    [BargainList, 'bargain'],
  ] as const) {
    op.on('GET', at.shop + path, (call, state) => {
      const isGroup = kind === 'group';
      return ok({
        data: {
          item: call.page(activitiesOf(state, kind)).map((activity) => {
            const { goods, id } = activity;
            const sku = firstSku(goods);
            const price = activityPrice(activity, sku);
            return {
              goodsId: goods.id,
              skuId: sku.id,
              ...(isGroup ? { id, needer: groupSize(activity), teamPrice: price } : { activityId: id, bargainPrice: price }),
              goodsImg: sku.picture,
              goodsName: goods.name,
              remind: '官网价',
              originPrice: sku.listPrice,
            };
          }),
          [isGroup ? 'adApp' : 'ad']: isGroup
            ? [
                banner('bear-group', '和好友一起拼|人越多越划算', '750x310', { redirectType: 10, id: 1, name: '热销爆款' }),
                banner('lamp-group', '半价专区|限时五折', '750x310', { redirectType: 33, id: 1, name: '半价专区' }),
              ]
            : [banner('pan-bargain', '砍价免费拿|邀请好友来帮忙', '750x310', { redirectType: 34, name: '拼团' })],
          share: { title: isGroup ? '快来和我一起拼团' : '帮我砍一刀', img: '/pictures/banner/bear-group.svg?size=500x400' },
        },
      });
    });
  }

  op.onSystem('GET', at.shop + AssembleInfoURL, (call, state) => {
    const activity = findActivity(state, call.number('id'));
    if (activity?.kind !== 'group') throw new Refusal('活动已结束');
    const sku = firstSku(activity.goods);
    return ok({
      data: {
        productInfo: { ...goodsRecord(activity.goods, call, state), ...saleFreight(activityPrice(activity, sku)) },
        assembleInfo: {
          team_price: activityPrice(activity, sku),
          needer: groupSize(activity),
          origin_price: sku.listPrice,
        },
        groupInfo: openGroups(state, activity, call.number('uid')).map((group) => groupRow(group, activity, state)),
      },
    });
  });

  op.onSystem('POST', at.shop + ActivityListURL, (call, state) =>
    ok({
      data: call.page(activitiesOf(state, 'half')).map(saleRow),
      ad: [
        banner('lipstick-half', '限时五折|好物只要一半价', '750x300', { redirectType: 28 }),
        banner('shirt-half', '会员省钱购|再享会员专属价', '750x300', { redirectType: 26, name: '会员省钱购' }),
      ],
      share: { title: '好物半价，限时抢购', img: '/pictures/banner/lipstick-half.svg?size=500x400' },
    }),
  );
}
