import { GoodsRow } from '../../components/goods/GoodsRow';
import { GoodsTags } from '../../components/goods/GoodsTags';
import { PagedList } from '../../components/lists/PagedList';
import { ShopBaseUrl } from '../../core/api/hosts';
import { shopCollectionList } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecords, type Json } from '../../core/util/read';
import { goodsKey, goodsTarget, readGoods } from '../shared/goodsListItem';
import { MallList } from '../shared/MallList';
import { MallPage } from '../shared/MallPage';

/** The collection has names of its own for what every list shows. */
const readCollected = ({ productId, productSkuId, img, productName, priceWord, nowPrice, vipPrice, tagList }: Json) =>
  readGoods({
    goodId: productId,
    productSkuId,
    goodCover: img,
    goodName: productName,
    priceName: priceWord,
    goodPrice: nowPrice,
    goodVipPrice: vipPrice,
    tag: tagList,
  });

export function collectedGoods(context: ScreenContext) {
  const { appStore, life, navigator } = context;
  const list = new MallList(context, {
    ask: (api, page) => api.post(ShopBaseUrl + shopCollectionList, { uid: appStore.id, page, pageSize: 10 }, { as: 'system' }),
    rows: ({ data }) => asRecords(data).map(readCollected),
    keyOf: goodsKey,
    member: true,
    title: '商城收藏',
    visit: '用户收藏商品列表',
    head: undefined,
    readHead: () => undefined,
  });
  life.on('EVENT_CHANGE_COLLECT_STATE', () => void list.pager.refresh());
  return { list, navigator, load: list.load };
}

export const CollectedGoodsScreen = defineScreen({
  model: collectedGoods,
  view: ({ model: { list, navigator } }) => (
    <MallPage title={list.title}>
      <PagedList
        pager={list.pager}
        contentContainerStyle={{ paddingTop: 12 }}
        renderRow={(goods) => (
          <GoodsRow
            picture={goods.goodCover}
            name={goods.goodName}
            amount={goods.goodVipPrice}
            was={goods.goodPrice}
            wasName={goods.priceName}
            tags={<GoodsTags labels={goods.tag} />}
            onPress={() => navigator.push('NewGoodsDetail', goodsTarget(goods))}
          />
        )}
      />
    </MallPage>
  ),
});
