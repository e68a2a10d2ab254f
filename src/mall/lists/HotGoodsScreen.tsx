import { Tag } from '../../components/base/Tag';
import { GoodsRow } from '../../components/goods/GoodsRow';
import { GoodsTags } from '../../components/goods/GoodsTags';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { PagedList } from '../../components/lists/PagedList';
import { width } from '../../components/kit/sizes';
import { color, room } from '../../components/kit/theme';
import { ShopBaseUrl } from '../../core/api/hosts';
import { GoodsListUrl } from '../../core/api/mixedPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pages } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asColor, asNumber, asRecord, asText } from '../../core/util/read';
import { goodsTarget, type GoodsListItem } from '../shared/goodsListItem';
import { goodsRows } from '../shared/goodsRows';
import { MallList } from '../shared/MallList';
import { MallPage } from '../shared/MallPage';

/** Lists whose goods can be claimed: with friends' help, and by members each month. */
const claimedWithFriends = 37;
const claimedMonthly = 96;

export function hotGoods(context: ScreenContext, { id, goodTypeName }: { id: string; goodTypeName: string }) {
  const { appStore, events, navigator } = context;
  const list = new MallList(context, {
    ...pages.inBody(ShopBaseUrl + GoodsListUrl, () => ({ id, uid: appStore.id })),
    ...goodsRows.inData,
    title: goodTypeName,
    visit: '商城爆款页面',
    head: { picture: '', coupon: 0, ground: undefined as string | undefined },
    readHead: ({ backGround, couponAmount, backColor }) => {
      // Messages that lead here count as read.
      if (list.pager.rows.length <= 10) events.emit('setReaded');
      return {
        picture: asText(asRecord(backGround).url),
        coupon: asNumber(couponAmount),
        ground: asColor(backColor) ?? color.card,
      };
    },
  });

  function open(goods: GoodsListItem): void {
    if (Number(id) === claimedWithFriends) navigator.push('FreelyGoodsDetail', goodsTarget(goods));
    else navigator.push('NewGoodsDetail', { ...goodsTarget(goods), comeFromFree: Number(id) === claimedMonthly });
  }
  return { list, open, load: list.load };
}

/** A list of goods under a picture, on a ground of its own colour. */
export const HotGoodsScreen = defineScreen({
  params: { id: param.text(), goodTypeName: param.text() },
  model: hotGoods,
  view: ({ model: { list, open } }) => {
    const { picture, coupon, ground } = list.head;
    return (
      <MallPage title={list.title} ground={ground}>
        <PagedList
          pager={list.pager}
          header={picture ? <AutoHeightImage source={picture} usual={0.48} style={{ width, marginBottom: room.m }} /> : null}
          renderRow={(goods) => (
            <GoodsRow
              picture={goods.picture}
              name={goods.name}
              amount={goods.price}
              amountName="会员价"
              was={goods.was}
              wasName="官网价"
              tags={
                <>
                  {goods.isCoupon === 0 && coupon > 0 ? <Tag>{`优惠券可抵￥${coupon}`}</Tag> : null}
                  <GoodsTags shareMoney={goods.shareMoney} />
                </>
              }
              onPress={() => open(goods)}
            />
          )}
        />
      </MallPage>
    );
  },
});
