import { GoodsRow } from '../../components/goods/GoodsRow';
import { GoodsTags } from '../../components/goods/GoodsTags';
import { PagedList } from '../../components/lists/PagedList';
import { ShopBaseUrl } from '../../core/api/hosts';
import { shopCollectionList } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecords, type Json } from '../../core/util/read';
import { goodsKey, goodsTarget, readGoods } from '../shared/goodsListItem';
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
  const goods = new Pager(context, {
    ask: (api, page) => api.post(ShopBaseUrl + shopCollectionList, { uid: appStore.id, page, pageSize: 10 }, { as: 'system' }),
    rows: ({ data }) => asRecords(data).map(readCollected),
    keyOf: goodsKey,
    member: true,
  });
  life.visit('用户收藏商品列表');
  life.on('EVENT_CHANGE_COLLECT_STATE', () => void goods.refresh());
  return { goods, navigator, load: goods.load };
}

export const CollectedGoodsScreen = defineScreen({
  model: collectedGoods,
  view: ({ model: { goods, navigator } }) => (
    <MallPage title="商城收藏">
      <PagedList
        pager={goods}
        renderRow={(one) => (
          <GoodsRow
            picture={one.picture}
            name={one.name}
            amount={one.price}
            amountName="会员价"
            was={one.was}
            wasName={one.wasName}
            tags={<GoodsTags labels={one.labels} />}
            onPress={() => navigator.push('NewGoodsDetail', goodsTarget(one))}
          />
        )}
      />
    </MallPage>
  ),
});
