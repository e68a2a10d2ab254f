import { SHARE_TYPE } from '../../components/share/shareCodes';
import { NoDataView } from '../../components/states/NoDataView';
import { BaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { NineShopListUrl } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pages } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asText } from '../../core/util/read';
import { GoodsGrid } from '../shared/GoodsGrid';
import { goodsRows } from '../shared/goodsRows';
import { HeadPicture } from '../shared/HeadPicture';
import { MallList } from '../shared/MallList';
import { MallPage } from '../shared/MallPage';
import { channelCard, mallShare } from '../shared/mallShare';
import { keptFirstPage } from './keptFirstPage';

export function nineYuanShop(context: ScreenContext, { url: asked, title }: { url: string; title: string }) {
  const { appStore, storage } = context;
  // A link may name any address; only the mall may be asked.
  const isOwn = [ShopBaseUrl, BaseUrl].some((root) => asked.startsWith(root));
  const url = isOwn ? asked : ShopBaseUrl + NineShopListUrl;
  const kept = keptFirstPage(
    storage,
    url,
    pages.inBody(url, () => ({ uid: appStore.id || 0 })),
  );
  const list = new MallList(context, {
    ...kept.pages,
    ...goodsRows.inGoodinfo,
    title,
    head: '',
    readHead: ({ data }, shown) => shown || asText(asRecord(data).backImg),
    share: () =>
      mallShare(context, {
        ...channelCard('jdSpcial'),
        path: ({ reCode, uid }) =>
          `page/Dovuzuvi/pages/Monastery/Monastery?reCode=${reCode}&typePage=jiuyuandian&url=/mall/nineShop&uid=${uid}&name=${title}`,
        desc: '',
        poster: SHARE_TYPE.JD_TEJIA,
      }),
  });
  return { list, load: () => kept.open(list.pager) };
}

export const NineYuanScreen = defineScreen({
  params: { url: param.text(), title: param.text() },
  model: nineYuanShop,
  view: ({ model: { list } }) => (
    <MallPage title={list.title} share={list.share}>
      <GoodsGrid
        pager={list.pager}
        header={<HeadPicture source={list.head} ratio={324 / 750} />}
        empty={<NoDataView buttonStyle={{ title: '点击刷新', onPress: () => void list.load() }} />}
      />
    </MallPage>
  ),
});
