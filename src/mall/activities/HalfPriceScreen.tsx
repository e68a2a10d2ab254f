import { AppText } from '../../components/base/AppText';
import { GoodsRow } from '../../components/goods/GoodsRow';
import { RowAction } from '../../components/goods/RowAction';
import { PagedList } from '../../components/lists/PagedList';
import { SHARE_TYPE } from '../../components/share/shareCodes';
import { ShopBaseUrl } from '../../core/api/hosts';
import { ActivityListURL } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pages } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asText } from '../../core/util/read';
import { AdCarousel } from '../shared/AdCarousel';
import { readEntries, type Entry } from '../shared/entry';
import { MallList } from '../shared/MallList';
import { MallPage } from '../shared/MallPage';
import { mallShare } from '../shared/mallShare';
import { activityRows, activityTarget, type ActivityGoods } from './activityGoods';

export function halfPriceList(context: ScreenContext, { id, name }: { id: string; name: string }) {
  const { appStore, navigator } = context;
  const list = new MallList(context, {
    ...pages.inBody(ShopBaseUrl + ActivityListURL, () => ({ id: id || 0, fromType: '7', uid: appStore.id })),
    ...activityRows,
    title: name || '限时活动',
    head: { ads: [] as Entry[], title: '', picture: '' },
    readHead: ({ ad, share }, shown) => {
      const ads = readEntries(ad);
      const { title, img } = asRecord(share);
      return {
        ads: ads.length > 0 ? ads : shown.ads,
        title: asText(title, shown.title),
        picture: asText(img, shown.picture),
      };
    },
    share: (head) =>
      mallShare(context, {
        read: head,
        path: ({ reCode, uid }) => `/page/Dovuzuvi/pages/HalfPrice/HalfPrice?reCode=${reCode}&uid=${uid}`,
        web: 'type=5&codeNumber=',
        poster: SHARE_TYPE.SP_BANJIA,
      }),
  });
  const open = (goods: ActivityGoods) => navigator.push('ActivityGoodsDetail', activityTarget(goods));
  return { list, open, openAd: ({ jump }: Entry) => navigator.open(jump), load: list.load };
}

/** The goods of one limited activity. */
export const HalfPriceScreen = defineScreen({
  params: { id: param.text(), name: param.text() },
  model: halfPriceList,
  view: ({ model: { list, open, openAd } }) => (
    <MallPage title={list.title} share={list.pager.state === 'loading' ? undefined : list.share}>
      <PagedList
        pager={list.pager}
        header={list.head.ads.length > 0 ? <AdCarousel ads={list.head.ads} ratio={0.4} onOpen={openAd} /> : undefined}
        renderRow={(goods) => (
          <GoodsRow
            picture={goods.picture}
            name={goods.name}
            note={goods.note}
            amount={goods.price}
            was={goods.was}
            action={<RowAction title="立即购买" off={goods.goodsStock === 0} />}
            onPress={() => open(goods)}
          >
            <AppText size="note" tone="hint">{`仅剩${goods.goodsStock ?? 0}件`}</AppText>
          </GoodsRow>
        )}
      />
    </MallPage>
  ),
});
